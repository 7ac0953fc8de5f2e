/** Words that WordNet leaves out, as it does those that hold sentences together, or explains badly: word, kind, definition, example. */
export const functionWords = `
the | determiner | used before a thing or person that is already known | Close the door, please.
a | determiner | one, but no particular one | She bought a bicycle.
an | determiner | the form of “a” before a vowel sound | I waited for an hour.
my | determiner | belonging to me | My phone is on the table.
your | determiner | belonging to you | Is this your seat?
his | determiner | belonging to him | His brother lives in Hue.
our | determiner | belonging to us | Our train leaves at six.
their | determiner | belonging to them | They forgot their tickets.
its | determiner | belonging to it | The cat washed its face.
some | determiner | an amount or number that is not given exactly | Would you like some tea?
any | determiner | one or some, no matter which | Do you have any questions?
every | determiner | all of a group, taken one by one | She reads every evening.
each | determiner | every one of two or more, seen separately | Each child got a book.
this | determiner | used for what is near | This soup is delicious.
that | determiner | used for what is further away | Who is that woman?
these | determiner | used for several things that are near | These shoes are new.
those | determiner | used for several things that are further away | Those mountains are in Laos.
I | pronoun | the person who is speaking | I live near the river.
you | pronoun | the person or people spoken to | Can you help me?
he | pronoun | the man or boy already mentioned | He works at night.
she | pronoun | the woman or girl already mentioned | She speaks three languages.
it | pronoun | the thing, animal or situation already mentioned | It is raining again.
we | pronoun | the speaker together with others | We met at school.
they | pronoun | the people or things already mentioned | They arrived late.
me | pronoun | the form of “I” after a verb or preposition | Call me tomorrow.
him | pronoun | the form of “he” after a verb or preposition | I saw him yesterday.
her | pronoun | the form of “she” after a verb or preposition | I gave her the key.
us | pronoun | the form of “we” after a verb or preposition | Come with us.
them | pronoun | the form of “they” after a verb or preposition | I don't know them.
who | pronoun | which person | Who is calling?
what | pronoun | which thing | What are you reading?
which | pronoun | what one of several | Which is your favourite?
someone | pronoun | a person who is not named | Someone left an umbrella.
something | pronoun | a thing that is not named | There is something in my shoe.
everyone | pronoun | all people | Everyone laughed.
everything | pronoun | all things | Everything is ready.
myself | pronoun | the speaker, as the one who both does and receives the action | I taught myself to cook.
in | preposition | inside a place, or during a time | The keys are in my bag.
on | preposition | touching the top of something, or during a day | The cup is on the table.
at | preposition | used to say exactly where or when | Meet me at the station at five.
to | preposition | towards a place or person | We walked to the beach.
from | preposition | starting at a place, person or time | This letter is from my aunt.
with | preposition | together with, or by using | I went with a friend.
without | preposition | not having | I drink coffee without sugar.
for | preposition | meant to be given to, or during a length of time | This cake is for you.
of | preposition | belonging to or containing | It was the end of the film.
about | preposition | on the subject of | She told us about her trip.
by | preposition | next to, or no later than | We camped by the lake.
before | preposition | earlier than | Wash your hands before dinner.
after | preposition | later than | We talked after the lesson.
between | preposition | in the space that separates two things | The shop is between the bank and the school.
under | preposition | below | The dog sleeps under the table.
into | preposition | to the inside of | He jumped into the water.
through | preposition | from one side to the other | The road goes through the forest.
during | preposition | at some time in the course of | Nobody spoke during the film.
until | preposition | up to a certain time | The shop is open until nine.
since | preposition | from a time in the past until now | I have lived here since May.
and | conjunction | also; used to join words or sentences | We had rice and vegetables.
or | conjunction | used between two choices | Tea or coffee?
but | conjunction | used to add something that is different | It's small but comfortable.
because | conjunction | for the reason that | I stayed at home because I was ill.
if | conjunction | in case; used to say what something depends on | If it rains, we will stay inside.
although | conjunction | in spite of the fact that | Although it was late, we went for a walk.
while | conjunction | during the time that | I listen to music while I cook.
than | conjunction | used to compare | She is taller than her father.
when | conjunction | at the time that | Call me when you arrive.
where | conjunction | in the place that | Stay where you are.
can | verb | to be able to, or to be allowed to | I can swim.
could | verb | was able to; also used to ask politely | Could you open the window?
will | verb | used to speak about the future | It will be sunny tomorrow.
would | verb | used for what is imagined, or to ask politely | I would love to come.
should | verb | used to say what is right or wise | You should see a doctor.
must | verb | used to say that something is necessary | You must wear a helmet.
may | verb | used for what is possible or allowed | It may rain tonight.
might | verb | used for what is possible but not certain | We might be late.
not | adverb | used to make a sentence negative | I am not tired.
how | adverb | in what way | How do you make this soup?
why | adverb | for what reason | Why are you laughing?
oh | exclamation | used to show surprise, joy or disappointment | Oh, it's raining!
ah | exclamation | used to show that you understand or are pleased | Ah, now I see.
aha | exclamation | used when you suddenly find or understand something | Aha, there it is!
wow | exclamation | used to show that you are impressed | Wow, what a view!
whoa | exclamation | used to show surprise, or to ask somebody to slow down | Whoa, not so fast!
ooh | exclamation | used to show delight | Ooh, that looks good.
oops | exclamation | used after a small mistake or accident | Oops, I dropped it.
ouch | exclamation | used when something hurts | Ouch, that's hot!
ow | exclamation | used when something hurts | Ow, my foot!
ugh | exclamation | used to show disgust | Ugh, this milk is sour.
phew | exclamation | used to show relief | Phew, we made it.
yay | exclamation | used to show joy | Yay, no school today!
hooray | exclamation | used to cheer | Hooray, we won!
gosh | exclamation | used to show surprise | Gosh, is it that late?
gee | exclamation | used to show mild surprise | Gee, thanks.
ha | exclamation | used to show triumph or laughter | Ha, I was right!
hey | exclamation | used to get somebody's attention, or to greet a friend | Hey, wait for me!
hi | exclamation | a friendly greeting | Hi, how are you?
hello | exclamation | used to greet somebody | Hello, my name is Mai.
bye | exclamation | short for “goodbye” | Bye, see you tomorrow.
goodbye | exclamation | used when somebody leaves | Goodbye, and thank you.
thanks | exclamation | used to show that you are grateful | Thanks for your help.
yes | exclamation | used to agree or to accept | Yes, I'd love to.
yeah | exclamation | an informal “yes” | Yeah, that's right.
yep | exclamation | an informal “yes” | Yep, I'm ready.
no | determiner | not any | There is no milk left.
no | exclamation | used to refuse or to disagree | No, thank you.
nope | exclamation | an informal “no” | Nope, not today.
nah | exclamation | an informal “no” | Nah, I'm fine.
ok | exclamation | used to agree, or to show that you understand | OK, let's go.
okay | exclamation | used to agree, or to show that you understand | Okay, see you at six.
well | adverb | in a good way | She sings well.
well | exclamation | used to begin an answer, or to gain time | Well, I'm not sure.
hmm | exclamation | used while you are thinking | Hmm, let me see.
mm | exclamation | used to agree, or when something tastes good | Mm, this is delicious.
uh | exclamation | used while you look for a word | It's, uh, over there.
um | exclamation | used while you look for a word | Um, I don't know.
er | exclamation | used while you look for a word | Her name is, er, Anna.
huh | exclamation | used to ask for agreement, or when you did not hear | Nice day, huh?
eh | exclamation | used to ask for agreement | Not bad, eh?
shh | exclamation | used to ask for silence | Shh, the baby is asleep.
another | determiner | one more, or a different one | Would you like another cup?
both | determiner | the one and the other | Both answers are right.
either | determiner | one or the other of two | Take either road.
neither | determiner | not the one and not the other | Neither key fits.
such | determiner | of this kind, or so great | It was such a long day.
whose | determiner | belonging to which person | Whose bag is this?
anyone | pronoun | any person | Is anyone at home?
anybody | pronoun | any person | Does anybody know?
anything | pronoun | any thing | Do you need anything?
somebody | pronoun | a person who is not named | Somebody is at the door.
everybody | pronoun | all people | Everybody was there.
nobody | pronoun | no person | Nobody answered.
nothing | pronoun | not anything | There is nothing in the box.
none | pronoun | not one, or not any | None of us knew.
mine | pronoun | the one that belongs to me | That seat is mine.
yours | pronoun | the one that belongs to you | Is this pen yours?
hers | pronoun | the one that belongs to her | The red coat is hers.
ours | pronoun | the one that belongs to us | The last house is ours.
theirs | pronoun | the one that belongs to them | The idea was theirs.
yourself | pronoun | you, as the one who both does and receives the action | Help yourself.
yourselves | pronoun | the form of “yourself” for several people | Enjoy yourselves!
himself | pronoun | he, as the one who both does and receives the action | He cut himself.
herself | pronoun | she, as the one who both does and receives the action | She taught herself.
itself | pronoun | it, as what both does and receives the action | The door closed by itself.
ourselves | pronoun | we, as those who both do and receive the action | We did it ourselves.
themselves | pronoun | they, as those who both do and receive the action | They enjoyed themselves.
whom | pronoun | the form of “who” after a verb or preposition | To whom did you write?
whatever | pronoun | anything that, or no matter what | Take whatever you need.
whoever | pronoun | any person who | Whoever comes first wins.
above | preposition | higher than | The lamp hangs above the table.
below | preposition | lower than | It was five degrees below zero.
beneath | preposition | under | They sat beneath a tree.
across | preposition | from one side to the other of | We walked across the bridge.
against | preposition | opposed to, or touching | He leaned against the wall.
along | preposition | from one end towards the other of | We drove along the coast.
among | preposition | in the middle of, or one of, a group | You are among friends.
amid | preposition | in the middle of | He left amid the noise.
around | preposition | on all sides of | They sat around the fire.
behind | preposition | at the back of | The garden is behind the house.
beside | preposition | next to | Sit beside me.
beyond | preposition | on the far side of | The village lies beyond the hills.
despite | preposition | without being stopped by | We went out despite the rain.
except | preposition | but not | It is open every day except Monday.
inside | preposition | in | Stay inside the car.
outside | preposition | not in | Wait outside the shop.
near | preposition | not far from | I live near the station.
onto | preposition | to a place on | The cat jumped onto the bed.
over | preposition | above, across or more than | The plane flew over the city.
per | preposition | for each | It costs ten dollars per night.
throughout | preposition | in every part of | It rained throughout the night.
till | preposition | until | Wait till tomorrow.
toward | preposition | in the direction of | She walked toward the door.
towards | preposition | in the direction of | He ran towards us.
upon | preposition | a formal “on” | It depends upon the weather.
via | preposition | by way of | We flew via Bangkok.
versus | preposition | against | The final is Spain versus Italy.
within | preposition | inside, or before the end of | Please answer within a week.
as | conjunction | in the way that, while or because | Do as I say.
nor | conjunction | and not | It is neither hot nor cold.
though | conjunction | although | She smiled, though she was tired.
unless | conjunction | if not | I'll come unless it rains.
whereas | conjunction | while in contrast | I like tea, whereas he likes coffee.
whether | conjunction | if; used for a choice between possibilities | Ask whether they are open.
whenever | conjunction | every time that | Call whenever you like.
wherever | conjunction | in every place that | Sit wherever you like.
else | adverb | other, or in addition | Anything else?
shall | verb | used to offer or suggest something | Shall we dance?
ought | verb | used with “to” to say what is right | You ought to rest.
cannot | verb | to be unable, or not allowed, to | I cannot stay.
app | noun | a program on a phone or computer | Open the app.
maybe | adverb | used for what is possible, but not certain | Maybe it will rain.
perhaps | adverb | used for what is possible, but not certain | Perhaps she's at home.
possibly | adverb | used for what may be true | It's possibly the oldest house here.
disappointed | adjective | sad because something was not as good as you had hoped | He was disappointed with his room.
lifetime | noun | the time from birth to death | She wrote ten books in her lifetime.
personnel | noun | the people who work for a company or an army | The hospital needs more personnel.
recommend | verb | say that something is good, or the right thing to do | Which dish do you recommend?
pants | noun | clothes that cover the legs; British English for “underpants” | His pants are too long.
feed | noun | news and posts that an app shows one below the other | I saw it in my feed.
idiot | noun | somebody who does something very stupid | I felt like an idiot.
cop | noun | informal for “police officer” | The cop stopped our car.
alright | adjective | good enough, or not hurt | Are you alright?
pho | noun | a Vietnamese soup with noodles, herbs and meat | We had a bowl of pho for breakfast.
phở | noun | a Vietnamese soup with noodles, herbs and meat | We had a bowl of phở for breakfast.
comic | noun | a magazine or book that tells a story in pictures | He still reads comics.
spooky | adjective | strange, and a little frightening | The empty house was spooky at night.
customs | noun | the place at a border or airport where bags are checked | We had to open our bags at customs.
Muslim | adjective | belonging to Islam, or to the people who follow it | Eid is a Muslim holiday.
take it easy | verb | rest, and do not worry | Take it easy this weekend.
suspicious | adjective | making you think that something is wrong | We got a suspicious mail from our “bank”.
ain't | contraction | informal for “am not”, “is not” or “are not” | It ain't easy.
gonna | contraction | informal for “going to” | It's gonna rain.
wanna | contraction | informal for “want to” | I wanna go home.
gotta | contraction | informal for “have got to” | I gotta run.
outta | contraction | informal for “out of” | Let's get outta here.
I'm | contraction | short for “I am” | I'm on my way.
you're | contraction | short for “you are” | You're early today.
he's | contraction | short for “he is” or “he has” | He's my brother.
she's | contraction | short for “she is” or “she has” | She's just left.
it's | contraction | short for “it is” or “it has” | It's raining again.
we're | contraction | short for “we are” | We're ready.
they're | contraction | short for “they are” | They're at home.
that's | contraction | short for “that is” or “that has” | That's a good idea.
there's | contraction | short for “there is” or “there has” | There's a bank on the corner.
here's | contraction | short for “here is” | Here's your ticket.
what's | contraction | short for “what is” or “what has” | What's your name?
who's | contraction | short for “who is” or “who has” | Who's calling?
where's | contraction | short for “where is” or “where has” | Where's the station?
how's | contraction | short for “how is” or “how has” | How's your mother?
let's | contraction | short for “let us” | Let's go home.
I've | contraction | short for “I have” | I've finished.
you've | contraction | short for “you have” | You've grown!
we've | contraction | short for “we have” | We've met before.
they've | contraction | short for “they have” | They've sold the house.
I'll | contraction | short for “I will” | I'll call you tonight.
you'll | contraction | short for “you will” | You'll like it.
he'll | contraction | short for “he will” | He'll be here soon.
she'll | contraction | short for “she will” | She'll help us.
it'll | contraction | short for “it will” | It'll be fine.
we'll | contraction | short for “we will” | We'll see.
they'll | contraction | short for “they will” | They'll come by bus.
I'd | contraction | short for “I would” or “I had” | I'd like some tea.
you'd | contraction | short for “you would” or “you had” | You'd love this town.
he'd | contraction | short for “he would” or “he had” | He'd already left.
she'd | contraction | short for “she would” or “she had” | She'd like to come.
we'd | contraction | short for “we would” or “we had” | We'd better hurry.
they'd | contraction | short for “they would” or “they had” | They'd never seen snow.
don't | contraction | short for “do not” | I don't know.
doesn't | contraction | short for “does not” | He doesn't eat meat.
didn't | contraction | short for “did not” | She didn't answer.
isn't | contraction | short for “is not” | It isn't far.
aren't | contraction | short for “are not” | They aren't here.
wasn't | contraction | short for “was not” | I wasn't tired.
weren't | contraction | short for “were not” | We weren't late.
haven't | contraction | short for “have not” | I haven't seen it.
hasn't | contraction | short for “has not” | The train hasn't arrived.
hadn't | contraction | short for “had not” | We hadn't met before.
can't | contraction | short for “cannot” | I can't swim.
couldn't | contraction | short for “could not” | He couldn't sleep.
won't | contraction | short for “will not” | It won't take long.
wouldn't | contraction | short for “would not” | I wouldn't do that.
shouldn't | contraction | short for “should not” | You shouldn't worry.
mustn't | contraction | short for “must not” | You mustn't park here.`;
