/**
 * Turns a hand-written list of English first names into a map from each name to its Chinese
 * spelling. Commas separate the rows and a single space separates the two halves of a row, so a
 * line may break after any comma. The map is built once, when the module loads, and keeps the
 * capitals of the list: "Sam" is a key, "sam" is not.
 */
const rows = `
Aaron 亚伦, Abby 艾比, Abigail 阿比盖尔, Adam 亚当, Aisha 艾莎, Alan 艾伦, Albert 阿尔伯特, Alex 亚历克斯, Alexander 亚历山大,
Alice 爱丽丝, Alicia 艾丽西亚, Alison 艾莉森, Amanda 阿曼达, Amelia 阿梅莉亚, Amy 艾米, Andrea 安德烈娅, Andrew 安德鲁, Andy 安迪,
Angela 安吉拉, Ann 安, Anna 安娜, Anne 安妮, Annie 安妮, Anthony 安东尼, Arthur 阿瑟, Ashley 阿什莉, Barbara 芭芭拉, Becky 贝姬,
Ben 本, Benjamin 本杰明, Beth 贝丝, Betty 贝蒂, Bill 比尔, Billy 比利, Bob 鲍勃, Bobby 鲍比, Brad 布拉德, Brandon 布兰登,
Brian 布赖恩, Bruce 布鲁斯, Carl 卡尔, Carol 卡萝尔, Caroline 卡罗琳, Catherine 凯瑟琳, Charles 查尔斯, Charlie 查理,
Charlotte 夏洛特, Chloe 克洛艾, Chris 克里斯, Christina 克里斯蒂娜, Christine 克里斯廷, Christopher 克里斯托弗, Claire 克莱尔,
Clara 克拉拉, Colin 科林, Craig 克雷格, Cynthia 辛西娅, Dan 丹, Dana 达娜, Daniel 丹尼尔, Danny 丹尼, Dave 戴夫, David 大卫, Debbie 黛比,
Deborah 德博拉, Dennis 丹尼斯, Diana 戴安娜, Diane 黛安娜, Donald 唐纳德, Donna 唐娜, Dorothy 多萝西, Doug 道格, Douglas 道格拉斯,
Dylan 迪伦, Ed 埃德, Eddie 埃迪, Edward 爱德华, Elena 埃琳娜, Elizabeth 伊丽莎白, Ella 埃拉, Ellen 埃伦, Emily 埃米莉, Emma 埃玛,
Eric 埃里克, Ethan 伊桑, Eva 伊娃, Evelyn 伊夫琳, Frank 弗兰克, Fred 弗雷德, Gary 加里, George 乔治, Grace 格蕾丝, Greg 格雷格,
Hannah 汉娜, Harry 哈里, Helen 海伦, Henry 亨利, Isabella 伊莎贝拉, Jack 杰克, Jackie 杰姬, Jacob 雅各布, Jake 杰克, James 詹姆斯,
Jane 简, Janet 珍妮特, Jason 贾森, Jeff 杰夫, Jennifer 珍妮弗, Jenny 珍妮, Jeremy 杰里米, Jerry 杰里, Jesse 杰西, Jessica 杰茜卡, Jill 吉尔,
Jim 吉姆, Jimmy 吉米, Joan 琼, Joe 乔, John 约翰, Johnny 约翰尼, Jonathan 乔纳森, Joseph 约瑟夫, Josh 乔希, Joshua 乔舒亚,
Judy 朱迪, Julia 朱莉娅, Julie 朱莉, Justin 贾斯廷, Karen 卡伦, Kate 凯特, Katie 凯蒂, Keith 基思, Kelly 凯莉, Ken 肯,
Kenneth 肯尼思, Kevin 凯文, Kim 金, Larry 拉里, Laura 劳拉, Lauren 劳伦, Lee 李, Leo 利奥, Liam 利亚姆, Lily 莉莉, Linda 琳达, Linh 玲,
Lisa 莉萨, Liz 莉兹, Louise 路易丝, Lucas 卢卡斯, Lucy 露西, Luke 卢克, Maggie 玛吉, Mai 梅, Margaret 玛格丽特, Maria 玛丽亚,
Marie 玛丽, Mark 马克, Martha 玛莎, Martin 马丁, Mary 玛丽, Matt 马特, Matthew 马修, Max 马克斯, Megan 梅甘, Melissa 梅利莎,
Mia 米娅, Michael 迈克尔, Michelle 米歇尔, Mike 迈克, Molly 莫莉, Monica 莫妮卡, Nancy 南希, Natalie 纳塔莉, Nathan 内森, Neil 尼尔,
Nick 尼克, Nicole 尼科尔, Noah 诺亚, Oliver 奥利弗, Olivia 奥利维娅, Pam 帕姆, Pamela 帕梅拉, Pat 帕特,
Patricia 帕特里夏, Patrick 帕特里克, Paul 保罗, Paula 保拉, Peter 彼得, Phil 菲尔, Philip 菲利普, Rachel 蕾切尔, Ralph 拉尔夫,
Rebecca 丽贝卡, Richard 理查德, Rick 里克, Rob 罗布, Robert 罗伯特, Roger 罗杰, Ron 罗恩, Rose 罗丝, Roy 罗伊, Russell 拉塞尔,
Ruth 露丝, Ryan 瑞安, Sally 萨莉, Sam 萨姆, Samantha 萨曼莎, Samuel 塞缪尔, Sandra 桑德拉, Sara 萨拉, Sarah 萨拉, Scott 斯科特,
Sean 肖恩, Sharon 莎伦, Simon 西蒙, Sophia 索菲娅, Sophie 索菲, Stephanie 斯蒂芬妮, Stephen 斯蒂芬, Steve 史蒂夫, Steven 史蒂文,
Sue 休, Susan 苏珊, Ted 特德, Terry 特里, Thomas 托马斯, Tim 蒂姆, Timothy 蒂莫西, Tina 蒂娜, Tom 汤姆, Tommy 汤米, Tony 托尼,
Tyler 泰勒, Vanessa 瓦妮莎, Victoria 维多利亚, Walter 沃尔特, Wendy 温迪, Will 威尔, William 威廉, Zoe 佐伊`;

/** The names of people, which dictionaries take for other things ("Sam" is a missile), and how they are written in Chinese. */
export const firstNames: ReadonlyMap<string, string> = new Map(
  rows.split(",").map((row) => {
    // A row that follows a line break still starts with it, so it is trimmed before the split;
    // otherwise the key would be "\nAlice". Only the first two parts count: a name of two words
    // would lose its Chinese, as "Mary Ann 玛丽安" would give "Mary" and "Ann". A comma after the
    // last row would add an entry with an empty name.
    const [name = "", chinese = ""] = row.trim().split(" ");
    // A name listed twice keeps its later spelling. Several names may share one spelling, as Mary
    // and Marie do with 玛丽, so the map can't simply be turned round.
    return [name, chinese];
  }),
);
