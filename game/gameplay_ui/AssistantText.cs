/// <summary>What the missions of the first chapters ask for, one line for each level.</summary>
public static class AssistantText
{
    /// <summary>
    /// Assistant.ShowAssistant takes this whenever Constant.isEventsBasedGame is set, without
    /// looking at the episode or level, so one text serves every flag hunt.
    /// </summary>
    public const string FlagHunt = "There are flags all over her house and garden. Bring as many as you can to your base at the back door!";

    /// <summary>
    /// Assistant.ShowAssistant reads this at currentLevel - 1 when currentEpisode is 1: level 3
    /// takes index 2, the fright with the crowbar. The lines must therefore stay in the order of
    /// the levels; one put in or taken out in the middle shifts the text of each later level.
    /// </summary>
    public static readonly string[] InstructionEp1 =
    [
        "Get the pin from the coat, put it on her couch and cover it. Then watch her sit down!",
        "While she naps in her bedroom, lay a mouse trap on the side table. Snap!",
        "Give her a fright! Open the jammed window with a crowbar, and throw her blanket out.",
        "Set a trap at her front door. Then free the cat that she has locked in the shed.",
        "Mix some pink dye into her shampoo before she takes her shower!",
        "Find the pictures of the foster children she bullied. They are in a cupboard upstairs.",
        "She is in the cellar. Put a box at its door, and throw her chocolate cake on the kitchen floor.",
        "Get the spray paint from the shed, and decorate the walls upstairs. She will hate it!",
        "Swap the two paintings in the hall and smash her clown. She will think the house is haunted!",
        "She hides something in the cellar. Find out what, and take a picture of it!",
    ];

    /// <summary>
    /// With five lines, level 6 of this chapter asks for index 5. ElementAtOrDefault then gives
    /// null instead of throwing, and ShowAssistant hides the panel and empties the instruction.
    /// </summary>
    public static readonly string[] InstructionEp2 =
    [
        "Her rag doll is under a blanket like this one. Find it and steal it!",
        "She loves these chocolates. Find the key to their room upstairs, and steal the lot!",
        "The key to the shed is under the doormat. Get the thing from the crate, and hide it in her cookbook.",
        "A picture of her as a child is in a table like this. The key to the room is in a cupboard upstairs.",
        "This chandelier is about to fall. Put the cat from the shed roof on her sofa to lure her under it!",
    ];

    /// <summary>
    /// The chapter is decided by the place in ShowAssistant's own list, third here and so episode
    /// 3, not by this field's name. The readonly keyword fixes only the reference: the strings in
    /// the array can still be replaced, and each reader would see the change.
    /// </summary>
    public static readonly string[] InstructionEp3 =
    [
        "She is searching the shed. Lure her away with a stone, take the key and get into the house.",
        "Hide the rubber snake under a blanket on her sofa, and wait for her to sit down!",
        "Throw a stone into the cellar to lure her down there. Then pour vinegar into her soup.",
        "Knock at the front door to lure her out. Then break her TV!",
        "She is in the bath. Find her lipstick, and paint a moustache on her portrait!",
        "She is dozing in the study. Sneak in, and throw her favourite horror story in the fire!",
        "Get a trap from the cellar, set it in her bedroom, and tie it to the window.",
        "She is baking a pizza. Lure her away with the radio, then turn the oven right up!",
        "Take the matches, throw a pan to lure her downstairs, and burn her Sunday dress!",
        "Lay the spike strip in front of her car. Then steal her biscuits: she will drive off to buy more!",
    ];

    /// <summary>
    /// Level 8 is the last with a text here. This is also the last array in ShowAssistant's list,
    /// so episode 5 asks for index 4, finds no array and shows no mission. A further chapter needs
    /// both an array and a place at the end of that list.
    /// </summary>
    public static readonly string[] InstructionEp4 =
    [
        "Cut this sheet into a ghost and hang it in the hall. Then throw a stink bomb into her sauna!",
        "Hide her bath salts in the bedroom wardrobe, and fill the tub with jelly before she gets in!",
        "Put a sleeping pill in her drink. Then take the key from her necklace while she sleeps.",
        "Take the matches from the kitchen, and burn the homework in the grading room before she comes!",
        "Pick a chilli in the garden, grind it, and put it on her pizza. Then run!",
        "Hide a boombox beside her aunt's piano, and play the classics. She will think it is a ghost!",
        "Decorate her front door with the glitter paint from the garden. Be gone before she comes!",
        "She loves her car. Polish it with green wax, and be gone before she comes!",
    ];
}
