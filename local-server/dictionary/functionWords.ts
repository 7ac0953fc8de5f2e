/** The small words that hold sentences together: word, kind, definition, example. WordNet leaves them out. */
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
