/** English words with what they mean in Vietnamese, the most usual meaning first. One word a line. */
export const glossary = {
  noun: `
    time: thời gian, lần
    year: năm
    day: ngày
    week: tuần
    month: tháng
    hour: giờ, tiếng đồng hồ
    minute: phút
    morning: buổi sáng
    afternoon: buổi chiều
    evening: buổi tối
    night: đêm
    today: hôm nay
    tomorrow: ngày mai
    yesterday: hôm qua
    weekend: cuối tuần
    birthday: sinh nhật
    holiday: kỳ nghỉ, ngày lễ
    spring: mùa xuân
    summer: mùa hè
    autumn: mùa thu
    winter: mùa đông
    person: người
    people: mọi người, người ta
    man: người đàn ông
    woman: người phụ nữ
    child: đứa trẻ, con
    boy: cậu bé, con trai
    girl: cô bé, con gái
    baby: em bé
    friend: bạn, người bạn
    family: gia đình
    mother: mẹ
    father: bố, cha
    parent: cha mẹ
    brother: anh trai, em trai
    sister: chị gái, em gái
    son: con trai
    daughter: con gái
    husband: chồng
    wife: vợ
    grandmother: bà
    grandfather: ông
    neighbor: hàng xóm
    guest: khách
    name: tên
    life: cuộc sống, cuộc đời
    world: thế giới
    country: đất nước, quốc gia
    city: thành phố
    town: thị trấn
    village: ngôi làng, làng
    street: con phố, đường phố
    road: con đường
    house: ngôi nhà
    home: nhà
    room: căn phòng
    door: cửa, cánh cửa
    window: cửa sổ
    table: cái bàn
    chair: cái ghế
    bed: cái giường
    kitchen: nhà bếp
    garden: khu vườn
    school: trường học
    university: trường đại học
    class: lớp học
    teacher: giáo viên, thầy cô giáo
    student: học sinh, sinh viên
    lesson: bài học
    test: bài kiểm tra
    exam: kỳ thi
    question: câu hỏi
    answer: câu trả lời
    problem: vấn đề
    book: quyển sách
    page: trang
    word: từ
    sentence: câu
    language: ngôn ngữ
    story: câu chuyện
    letter: lá thư, chữ cái
    paper: giấy
    pen: cái bút
    picture: bức tranh, bức ảnh
    photo: bức ảnh
    news: tin tức
    movie: bộ phim
    music: âm nhạc
    song: bài hát
    game: trò chơi
    sport: thể thao
    ball: quả bóng
    team: đội, nhóm
    work: công việc
    job: công việc, nghề nghiệp
    office: văn phòng
    company: công ty
    meeting: cuộc họp
    business: việc kinh doanh
    money: tiền
    price: giá
    shop: cửa hàng
    store: cửa hàng
    market: chợ, thị trường
    restaurant: nhà hàng
    hotel: khách sạn
    hospital: bệnh viện
    doctor: bác sĩ
    nurse: y tá
    medicine: thuốc
    police: cảnh sát
    phone: điện thoại
    computer: máy tính
    internet: mạng internet
    car: ô tô
    bus: xe buýt
    train: tàu hỏa
    plane: máy bay
    bicycle: xe đạp
    bike: xe đạp
    motorbike: xe máy
    boat: con thuyền
    ticket: vé
    map: bản đồ
    trip: chuyến đi
    airport: sân bay
    station: nhà ga
    traffic: giao thông
    food: thức ăn, món ăn
    water: nước
    rice: cơm, gạo
    bread: bánh mì
    noodle: mì, phở
    soup: canh, súp
    meat: thịt
    fish: cá
    chicken: thịt gà, con gà
    egg: quả trứng
    vegetable: rau
    fruit: trái cây
    apple: quả táo
    banana: quả chuối
    orange: quả cam
    potato: khoai tây
    onion: hành tây
    salt: muối
    sugar: đường
    milk: sữa
    tea: trà
    coffee: cà phê
    cake: bánh ngọt
    breakfast: bữa sáng
    lunch: bữa trưa
    dinner: bữa tối
    cup: cái tách
    glass: cái ly, thủy tinh
    dog: con chó
    cat: con mèo
    bird: con chim
    horse: con ngựa
    animal: động vật
    tree: cái cây
    flower: bông hoa
    river: dòng sông
    sea: biển
    beach: bãi biển
    mountain: ngọn núi
    forest: khu rừng
    sky: bầu trời
    sun: mặt trời
    moon: mặt trăng
    star: ngôi sao
    rain: mưa
    wind: gió
    snow: tuyết
    weather: thời tiết
    fire: lửa
    light: ánh sáng, đèn
    color: màu sắc
    body: cơ thể
    head: cái đầu
    face: khuôn mặt
    eye: mắt
    ear: tai
    mouth: miệng
    hand: bàn tay
    foot: bàn chân
    leg: chân
    hair: tóc
    heart: trái tim
    health: sức khỏe
    voice: giọng nói
    clothes: quần áo
    shirt: áo sơ mi
    shoe: giày
    hat: cái mũ
    jacket: áo khoác
    bag: cái túi
    key: chìa khóa
    gift: món quà
    idea: ý tưởng
    thing: thứ, điều
    way: cách, con đường
    place: nơi, địa điểm
    part: phần
    number: số
    group: nhóm
    end: kết thúc
    beginning: sự bắt đầu
    reason: lý do
    plan: kế hoạch
    dream: giấc mơ, ước mơ
    love: tình yêu
    secret: bí mật
    help: sự giúp đỡ
    experience: kinh nghiệm
    mistake: lỗi, sai lầm
    example: ví dụ
    culture: văn hóa
    history: lịch sử
    future: tương lai
    habit: thói quen
    view: cảnh, quan điểm
    noise: tiếng ồn
    kettle: ấm đun nước
    fare: tiền vé, tiền xe
    salary: tiền lương`,

  verb: `
    be: là, thì
    have: có
    do: làm
    go: đi
    come: đến
    get: nhận được, lấy
    make: làm, tạo ra
    take: lấy, mang
    give: cho, tặng
    say: nói
    tell: kể, bảo
    speak: nói
    talk: nói chuyện
    ask: hỏi
    answer: trả lời
    know: biết
    think: nghĩ
    understand: hiểu
    believe: tin
    remember: nhớ
    forget: quên
    learn: học
    study: học, nghiên cứu
    teach: dạy
    read: đọc
    write: viết
    listen: nghe
    hear: nghe thấy
    see: thấy, nhìn thấy
    look: nhìn
    watch: xem
    feel: cảm thấy
    want: muốn
    need: cần
    like: thích
    love: yêu, rất thích
    hate: ghét
    hope: hy vọng
    try: thử, cố gắng
    use: dùng, sử dụng
    find: tìm thấy
    look for: tìm kiếm
    lose: mất, thua
    keep: giữ
    put: đặt
    bring: mang đến
    carry: mang
    buy: mua
    sell: bán
    pay: trả tiền
    cost: có giá
    spend: dành, tiêu
    save: tiết kiệm, cứu
    open: mở
    close: đóng
    start: bắt đầu
    begin: bắt đầu
    stop: dừng lại
    finish: hoàn thành
    continue: tiếp tục
    change: thay đổi
    become: trở thành
    grow: lớn lên, trồng
    live: sống
    die: chết
    stay: ở lại
    leave: rời đi
    arrive: đến nơi
    return: trở về, trả lại
    wait: chờ, đợi
    meet: gặp
    visit: thăm
    call: gọi
    help: giúp, giúp đỡ
    work: làm việc
    play: chơi
    run: chạy
    walk: đi bộ
    swim: bơi
    travel: đi du lịch
    drive: lái xe
    ride: cưỡi, đi xe
    fly: bay
    sit: ngồi
    stand: đứng
    sleep: ngủ
    wake up: thức dậy
    get up: ngủ dậy
    eat: ăn
    drink: uống
    cook: nấu ăn
    wash: rửa, giặt
    clean: dọn dẹp, lau chùi
    wear: mặc
    cut: cắt
    break: làm vỡ, hỏng
    build: xây
    draw: vẽ
    sing: hát
    dance: nhảy, múa
    laugh: cười
    smile: mỉm cười
    cry: khóc
    turn: rẽ, xoay
    turn on: bật
    turn off: tắt
    send: gửi
    show: cho xem, chỉ
    explain: giải thích
    choose: chọn
    decide: quyết định
    happen: xảy ra
    win: thắng
    fall: rơi, ngã
    hold: cầm, giữ
    move: di chuyển
    thank: cảm ơn
    practice: luyện tập
    enjoy: thích, tận hưởng
    worry: lo lắng
    share: chia sẻ
    follow: theo, đi theo
    add: thêm
    burn: cháy, đốt
    let: để, cho phép
    mix: trộn
    give up: từ bỏ
    look after: chăm sóc
    look forward to: mong chờ
    hire: tuyển dụng
    promote: thăng chức`,

  adjective: `
    good: tốt
    better: tốt hơn
    best: tốt nhất
    bad: xấu, tệ
    great: tuyệt vời
    nice: dễ chịu, tử tế
    beautiful: đẹp
    new: mới
    old: cũ, già
    young: trẻ
    big: to, lớn
    large: lớn
    small: nhỏ
    little: nhỏ, bé
    long: dài
    short: ngắn, thấp
    tall: cao
    high: cao
    low: thấp
    hot: nóng
    cold: lạnh
    warm: ấm áp
    cool: mát mẻ
    dry: khô
    wet: ướt
    fast: nhanh
    slow: chậm
    early: sớm
    late: muộn, trễ
    easy: dễ
    difficult: khó
    hard: khó, cứng
    important: quan trọng
    interesting: thú vị
    boring: nhàm chán
    funny: buồn cười
    happy: vui, hạnh phúc
    sad: buồn
    angry: tức giận
    afraid: sợ
    tired: mệt
    hungry: đói
    thirsty: khát
    sick: ốm
    healthy: khỏe mạnh
    strong: mạnh, khỏe
    weak: yếu
    rich: giàu
    poor: nghèo
    cheap: rẻ
    expensive: đắt
    free: miễn phí, rảnh
    busy: bận
    ready: sẵn sàng
    right: đúng, bên phải
    wrong: sai
    true: đúng, thật
    different: khác
    same: giống nhau
    other: khác
    full: đầy
    empty: trống
    open: mở
    clean: sạch
    dirty: bẩn
    quiet: yên tĩnh
    loud: ồn ào, to
    safe: an toàn
    dangerous: nguy hiểm
    famous: nổi tiếng
    friendly: thân thiện
    kind: tốt bụng
    smart: thông minh
    delicious: ngon
    sweet: ngọt
    red: đỏ
    blue: xanh dương
    green: xanh lá cây
    yellow: vàng
    white: trắng
    black: đen
    brown: nâu
    sure: chắc chắn
    possible: có thể
    next: tiếp theo
    last: cuối cùng, trước
    first: đầu tiên
    second: thứ hai
    many: nhiều
    much: nhiều
    more: nhiều hơn, thêm
    most: hầu hết
    few: ít
    all: tất cả
    every: mỗi, mọi
    some: một vài, một ít
    any: bất kỳ
    no: không có
    crispy: giòn
    lonely: cô đơn
    reliable: đáng tin cậy
    efficient: hiệu quả, năng suất`,

  adverb: `
    very: rất
    too: quá, cũng
    also: cũng
    really: thật sự
    always: luôn luôn
    usually: thường
    often: thường xuyên
    sometimes: đôi khi
    never: không bao giờ
    again: lại, lần nữa
    now: bây giờ
    then: sau đó
    soon: sớm
    already: đã, rồi
    still: vẫn
    just: vừa mới, chỉ
    only: chỉ
    here: ở đây
    there: ở đó
    together: cùng nhau
    maybe: có lẽ
    perhaps: có lẽ
    quickly: nhanh chóng
    slowly: một cách chậm rãi
    well: tốt, giỏi
    almost: gần như
    away: đi xa
    back: trở lại
    everywhere: mọi nơi
    not: không
    yes: vâng, có
    please: làm ơn, xin
    how: thế nào, như thế nào
    when: khi nào, khi
    where: ở đâu
    why: tại sao
    briefly: một cách ngắn gọn`,

  pronoun: `
    I: tôi
    me: tôi
    you: bạn
    he: anh ấy
    him: anh ấy
    she: cô ấy
    her: cô ấy
    it: nó
    we: chúng tôi, chúng ta
    us: chúng tôi, chúng ta
    they: họ
    them: họ
    what: cái gì, gì
    who: ai
    which: cái nào
    something: cái gì đó
    nothing: không có gì
    everything: mọi thứ
    everyone: mọi người
    someone: ai đó`,

  preposition: `
    in: trong, ở
    on: trên
    at: ở, tại, lúc
    to: đến, tới
    from: từ
    with: với, cùng
    without: không có
    for: cho, vì
    of: của
    about: về, khoảng
    by: bởi, bằng
    before: trước, trước khi
    after: sau, sau khi
    between: giữa
    under: dưới
    near: gần
    behind: phía sau
    into: vào trong
    through: qua, xuyên qua
    until: cho đến khi
    during: trong suốt
    because of: vì`,

  conjunction: `
    and: và
    or: hoặc
    but: nhưng
    because: bởi vì
    if: nếu
    so: vì vậy, nên
    although: mặc dù
    than: hơn
    while: trong khi`,

  determiner: `
    a: một
    an: một
    my: của tôi
    your: của bạn
    his: của anh ấy
    our: của chúng tôi
    their: của họ
    this: này
    that: đó
    these: này
    those: đó
    each: mỗi
    both: cả hai`,

  number: `
    one: một
    two: hai
    three: ba
    four: bốn
    five: năm
    six: sáu
    seven: bảy
    eight: tám
    nine: chín
    ten: mười
    twenty: hai mươi
    hundred: trăm
    thousand: nghìn`,

  exclamation: `
    hello: xin chào
    hi: chào
    goodbye: tạm biệt
    thank you: cảm ơn
    thanks: cảm ơn
    sorry: xin lỗi
    excuse me: xin lỗi, cho hỏi
    good morning: chào buổi sáng
    good night: chúc ngủ ngon
    of course: tất nhiên
    how are you: bạn khỏe không
    see you later: hẹn gặp lại
    congratulations: chúc mừng
    good luck: chúc may mắn
    you're welcome: không có gì`,

  contraction: `
    I'm: tôi là, tôi đang
    you're: bạn là, bạn đang
    he's: anh ấy là, anh ấy đã
    she's: cô ấy là, cô ấy đã
    it's: nó là, đó là
    we're: chúng tôi là, chúng ta đang
    they're: họ là, họ đang
    that's: đó là
    there's: có
    here's: đây là
    what's: là gì
    who's: là ai
    where's: ở đâu
    how's: thế nào
    let's: chúng ta hãy, nào cùng
    I've: tôi đã
    you've: bạn đã
    we've: chúng tôi đã, chúng ta đã
    they've: họ đã
    I'll: tôi sẽ
    you'll: bạn sẽ
    he'll: anh ấy sẽ
    she'll: cô ấy sẽ
    it'll: nó sẽ
    we'll: chúng tôi sẽ, chúng ta sẽ
    they'll: họ sẽ
    I'd: tôi muốn, tôi đã
    you'd: bạn sẽ, bạn đã
    he'd: anh ấy sẽ, anh ấy đã
    she'd: cô ấy sẽ, cô ấy đã
    we'd: chúng tôi sẽ, chúng tôi đã
    they'd: họ sẽ, họ đã
    don't: không, đừng
    doesn't: không
    didn't: đã không
    isn't: không, không phải là
    aren't: không, không phải là
    wasn't: đã không, không phải là
    weren't: đã không, không phải là
    haven't: chưa
    hasn't: chưa
    hadn't: chưa từng, đã không
    can't: không thể
    couldn't: không thể
    won't: sẽ không
    wouldn't: sẽ không
    shouldn't: không nên
    mustn't: không được`,
};
