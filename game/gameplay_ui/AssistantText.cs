/// <summary>What the missions of the first chapters ask for, one line for each level.</summary>
public static class AssistantText
{
    public const string FlagHunt = "Flags stand all over her land. Bring as many as you can to your base at the back door!";

    public static readonly string[] InstructionEp1 =
    [
        "Enter the house, get the pin from the coat and place it over couch so that it pinch to Dame Vorla when she sits\n",
        "Get a mouse trap and put it over DameVorla side table while she is sleeping, so that it gets fixed to her hand\n",
        "You have to scare Dame Vorla.\nThrow the blanket out of the window but first you have to find a crowbar to open the window. ",
        "Put trap over the main door of the house and free the stranded cat which Dame Vorla has locked in the shed\n",
        "Put pink dye in Dame Vorla shampoo in washroom to tease her\n Do it before she comes",
        "Get the pictures  of Dame Vorla Foster children from the cupboard, whom she enforced alot of torture",
        "Dame Vorla is in the basement, first you need to pick box and place it near basement door and get her chocolate cake from the fridge and throw it on the kitchen floor",
        "Find the spray from the shed and vandalize the walls on 1st floor to annoy Dame Vorla\n",
        "Switch these two paintings and smash the clown which is in the living room to terrify Dame Vorla so that she thinks that house is haunted ",
        "Dame Vorla hide something in the basement.Expose her to find her hidden secret",
    ];

    public static readonly string[] InstructionEp2 =
    [
        "You have to steal girl doll to annoy Dame Vorla which is on some Bed under this kind of blanket.So you have to find it.",
        "Dame Vorla like chocolates very much. So you have to steal these chocolates but first you have to find the key of this room on the first floor",
        "You have to make Dame Vorla feel horror.So first get the key of the shed door which is under the mat of the main door and then get a thing from the box and place it in the kitchen.",
        "you have to get the pictures of Dame Vorla as a child from this side table. But first you have to find the key of this room in these kind of cupboards on first floor",
        "This chandler is about to fall.So you have to take Dame Vorla near it just before it falls to scare her.You can do this by finding a cat outside the house and placing it over the sofa.",
    ];

    public static readonly string[] InstructionEp3 =
    [
        "Dame Vorla is searching something in shed. Distract her by throwing that stone away , get key from shed and Enter the house",
        "Enter the house, get the Rubber Snake from the cupboard and place it over Sofa so that it Scared Dame Vorla when she sits",
        "Open the basement door and throw a stone there to distract DameVorla and then go and mix some vinegar in her food",
        "Knock the main door to distract Dame Vorla then go to the room and break her TV",
        "Dame Vorla is lying in bath tub. Go find her lipstick in bedroom. Paint mustaches on her picture on the wall. It will make her mad.",
        "Dame Vorla is dozing in study. You need to sneak into the room.Get her favourite horror story book. You need to burn it buy throwing it in fire place",
        "Dame Vorla is moving between kitchen and TV room. You need to sneak into basement and get a trap from there. And place that trap in bedroom. Attach it with Window",
        "Dame Vorla is making Pizza in the kitchen. Turn on radio to distract her. Go and increase the Temprature of Oven. So it will burn her Pizza as well as her Oven.",
        "Dame Vorla is preparing her clothes for Bath. First Grab the MatchStick from the Shelf and then throw a Pan on the floor to distract her. Now go to Bedroom and burn her clothes. She will cry.",
        "Steal Her bisicuits from kitchen.She will search for them. Now she is going to buy biscuits in her car. You will find a Spike Strip upstairs. Place them in front of her car.",
    ];

    public static readonly string[] InstructionEp4 =
    [
        "Cut this Sheet in Ghost form and hang it on hanger near main door and collect stink bomb from upstairs and throw it in Suana bath near swimming pool while DameVorla is there.",
        "DameVorla is going to fill bath tub to take bath.You have to hide bath salt and place it in her bedroom's cupboard.\n And mix Jello in bath tub before she arrives.",
        "There is a key of Grading Room in DameVorla's Necklace, You have to get that key while she is sleeping.Mix sleeping potion in DameVorla's drink to make her sleep.",
        "You have the Key of Grading Room, Pick the Matchbox from Kitchen and burn all the papers in grading room.Do this before she comes there",
        "DameVorla is feeling hungry and she is making pizza.You have to pick chilli from garden and mix it in DameVorla's Pizza and Run before she comes there",
        "DameVorla's aunt left a Piano in House.Scare DameVorla by Playing Classical Music in Boombox and hide it behind Piano so that DameVorla scared that there is a Ghost who is playing Piano",
        "You want to leave something behind to remind her for your terror. So, decorate her house front door with Glittery paint somewhere in Garden. Do this before she comes there",
        "DameVorla loves her car and clean it daily. You have to pick car wax of green Color and polish her car with that color wax. Do this before she comes there",
    ];
}
