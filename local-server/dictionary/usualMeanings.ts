/**
 * What words mean today, where WordNet begins with another meaning: its counts come from old prose. Word, kind, and some
 * words of the definition.
 */
export const usualMeanings = `
accept | verb | receive willingly
account | noun | contractual relationship
address | noun | where a person or organization can be found
adrenalin | noun | catecholamine
advance | verb | move forward
agent | noun | acts on behalf
amazing | adjective | inspiring awe
amount | noun | how much there is
anxious | adjective | showing anxiety
ask | verb | address a question to
band | noun | instrumentalists not including
bank | noun | financial institution
barely | adverb | almost not
bark | verb | make barking sounds
bill | noun | itemized statement
board | noun | flat piece of material
booking | noun | act of reserving
bother | verb | cause annoyance
break | verb | destroy the integrity
burn | verb | undergo combustion
butt | noun | fleshy part
cab | noun | take passengers
cake | noun | baked goods
call | verb | by telephone
captain | noun | merchant ship
catch | verb | take hold of so as to seize
cell | noun | structural and functional unit
certain | adjective | having or feeling no doubt
charge | verb | demand payment
chocolate | noun | roasted ground cacao
church | noun | place for public
class | noun | students who are taught together
client | noun | pays for goods
close | adjective | short distance
club | noun | formal association of people
cognac | noun | grape brandy
concentrate | verb | direct one's attention
consider | verb | think about carefully
consist | verb | be composed of
cream | noun | butterfat
credit | noun | available for a client to borrow
cry | verb | shed tears
curious | adjective | eager to investigate
designer | noun | creates plans
despicable | adjective | morally reprehensible
disgusting | adjective | arousing aversion
dive | verb | plunge into water
double | adjective | twice as great
draw | verb | make a mark or lines
dumpster | noun | container designed
ending | noun | last section
endless | adjective | no end
enemy | noun | personal enemy
euphemism | noun | inoffensive
excited | adjective | aroused state
excuse | noun | defense of some offensive behavior
fan | noun | ardent follower
fantastic | adjective | extraordinarily good
favorite | adjective | preferred above
feedback | noun | response to an inquiry
figure | noun | system of numeration
flagrant | adjective | bad or reprehensible
flight | noun | scheduled trip by plane
float | verb | be afloat
form | noun | spaces in which to write
free | adjective | costing nothing
gas | noun | volatile flammable mixture
gay | adjective | homosexual
girlfriend | noun | romantically involved
glass | noun | holding liquids while drinking
glove | noun | covers the hand
gold | noun | soft yellow malleable
golden | adjective | made from or covered
grace | noun | elegance and beauty
great | adjective | remarkable or out of the ordinary
grow | verb | increase in size by natural process
hardly | adverb | almost not
hearing | noun | ability to hear
heart | noun | hollow muscular organ
hit | noun | conspicuous success
hit | verb | deal a blow
hold | verb | in one's hands
hollow | adjective | not solid
hook | verb | fasten with
humpback | noun | whale
keep | verb | retain possession
last | adjective | coming after all others
late | adjective | after the expected or usual time
lazy | adjective | disinclined to work
lend | verb | give temporarily
lesson | noun | unit of instruction
lie | verb | tell an untruth
light | verb | cause to start burning
like | verb | find enjoyable
lime | noun | acidic fruit
lobby | noun | entrance or reception
lucky | adjective | having or bringing
mark | noun | distinguishing symbol
market | noun | marketplace
match | noun | formal contest
medicine | noun | treats or prevents or alleviates
memory | noun | past experience is remembered
miss | verb | feel or suffer from the lack
mission | noun | special assignment
mister | noun | form of address
nature | noun | natural physical world
needle | noun | sharp pointed implement
nervous | adjective | excited in anticipation
northern | adjective | situated in or oriented toward the north
obscenity | noun | behaving in an obscene
octopus | noun | bottom-living cephalopod
offer | verb | present for acceptance or rejection
old | adjective | not new
opening | noun | first performance
operation | noun | medical procedure
order | noun | logical or comprehensible arrangement
paint | verb | apply paint to
park | noun | recreational use
partner | noun | associate
party | noun | gathered together for pleasure
passport | noun | issued by a country to a citizen
pinch | noun | small sharp bite
plant | noun | lacking the power of locomotion
poor | adjective | having little money
pop | noun | music of general appeal
popular | adjective | great favor
pound | noun | money in Great Britain
practice | noun | systematic training by multiple repetitions
present | noun | presented as a gift
president | noun | chief executive of a republic
price | noun | amount of money needed
private | adjective | concerning things deeply private
producer | noun | making and presentation of a show
profanity | noun | vulgar or irreverent
queen | noun | female sovereign
race | noun | contest of speed
railroad | noun | line of track
raise | verb | from a lower to a higher position
realtor | noun | real estate agent
receipt | noun | acknowledgment
recognize | verb | perceive to be the same
record | noun | sound recording
recover | verb | get over an illness
red-handed | adjective | in the act of
rent | verb | hold under a lease
repugnant | adjective | offensive to the mind
reservation | noun | act of reserving
respect | noun | attitude of admiration
ridiculous | adjective | so unreasonable
right | adjective | free from error
ring | noun | worn on the finger
romantic | adjective | expressive of or exciting sexual love
runner | noun | travels on foot
screen | noun | display that is electronically created
screw | noun | fastener with a tapered threaded shank
secretary | noun | handles correspondence
sense | noun | faculty through which the external world
serious | adjective | causing fear or anxiety
serve | verb | help to some food
settle | verb | bring to an end
share | verb | use jointly
shoot | verb | fire a shot
short | adjective | having little length
sight | noun | ability to see
solid | adjective | of definite shape and volume
southern | adjective | situated in or oriented toward the south
special | adjective | surpassing what is common
stage | noun | large platform
stick | verb | come or be in close contact
straight | adjective | free from curves
stress | noun | emotional strain
stretch | verb | extend one's body
study | verb | learn by reading
swear | verb | promise solemnly
table | noun | furniture having a smooth flat top
take | verb | get into one's hands
tame | adjective | brought from wildness
tank | noun | holding gases or liquids
tape | noun | magnetic
target | noun | goal intended to be attained
terrible | adjective | exceptionally bad
test | verb | put to the test
thin | adjective | one surface to the opposite
thing | noun | entity that is not named specifically
time | noun | indefinite period
tissue | noun | soft thin
tough | adjective | very difficult
trial | noun | innocence or guilt
turtle | noun | aquatic and land reptiles
unpleasant | adjective | disagreeable
van | noun | enclosed cargo space
vinyl | noun | shiny and tough
weird | adjective | strikingly odd
whale | noun | cetacean
wild | adjective | natural state
work out | verb | physical exercise
yard | noun | enclosed land around a house
youth | noun | between childhood and maturity
yucky | adjective | arousing aversion`;
