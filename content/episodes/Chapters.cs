using static ItemName;

namespace Content.Episodes;

/// <summary>All chapters and their levels, in play order.</summary>
static class Chapters
{
    // csharpier-ignore
    public static readonly Chapter[] All =
    [
        new(1, "First lessons",
        [
            new("Pin on the couch", "She drops onto her couch like a sack of flour. Find a pin, hide it under the cover and enjoy the jump.",
                "Ep1Lvl1Tutorial", "Ep1Lvl1Free") { IsLesson = true },
            new("Mouse trap", "After her show she naps in her bedroom. Lay a mouse trap on the side table, right where her hand will go.",
                "Ep1Lvl2Tutorial", "Ep1Lvl2Free") { IsLesson = true, Needs = [MOUSETRAP] },
            new("Flying blanket", "Nothing scares her like a ghost. Get the jammed bedroom window open and let her own blanket fly.",
                "Ep1Lvl3Blanket"),
            new("Cat and trap", "She has locked a poor cat in the shed. Set a trap at the front door, then let the cat out.",
                "Ep1Lvl4Cat") { Needs = [BEAR_TRAP] },
            new("Pink hair", "She is very proud of her hair. Mix some pink into her shampoo before she takes her shower.",
                "Ep1Lvl5Tutorial", "Ep1Lvl5Dye", "Ep1Lvl5Shampoo") { IsLesson = true, Needs = [HAIR_COLOR] },
            new("Foster pictures", "She hides the pictures of the children she bullied. Find them in the cupboards upstairs and carry them out.",
                "Ep1Lvl6Tutorial", "Ep1Lvl6Pictures") { IsLesson = true },
            new("Cake on the floor", "She is down in the cellar. Block the way with a box, and drop her chocolate cake where she will step.",
                "Ep1Lvl7Cake") { Needs = [CAKE] },
            new("Wall art", "Her walls are so boring. Get the spray paint from the shed and give the landing some colour.",
                "Ep1Lvl8Spray"),
            new("Haunted house", "Swap the two paintings and smash the clown. She will believe that the house is haunted.",
                "Ep1Lvl9Haunted") { Needs = [HAMMER] },
            new("Her secret", "She is hiding something behind the cellar wall. Find the lever, go in and take a picture.",
                "Ep1Lvl10Secret") { OpensChapter = 2 },
            new("Her safe", "Four pictures know the code of her safe. What lies inside will make her computer bite.",
                "Ep1Lvl11Safe"),
            new("Birthday", "She is giving a party, and has invited nobody. Put a present of your own on her table.",
                "Ep1Lvl12Party"),
            new("Cat in her bed", "Make her dance, and tuck a cat into her bed before the music stops.",
                "Ep1Lvl13Booster"),
        ]),

        new(2, "Room by room",
        [
            new("The doll", "A rag doll sleeps under one of these blankets. Find it and leave by the gate.", "Ep2Lvl1Doll"),
            new("Sweets", "She keeps a room full of chocolate, all for herself. The key is somewhere upstairs.", "Ep2Lvl2Sweets"),
            new("Thing in the book", "Something with four legs lives in the shed. It would look lovely in her cookbook.",
                "Ep2Lvl3Lizard") { Needs = [GLOVES] },
            new("Little Vorla", "She was a child once, and there is a picture to prove it. Hang it in the hall for all to see.", "Ep2Lvl4Childhood"),
            new("Chandelier", "The chandelier hangs by a thread. A cat on the sofa will bring her to the right place.",
                "Ep2Lvl5Chandelier") { IsSpecial = true, OpensChapter = 3 },
        ]),

        new(3, "Cold days",
        [
            new("Stone's throw", "She is searching the shed, and the house is locked. Throw a stone, take the key and slip inside.", "Ep3Lvl1Stone"),
            new("Rubber snake", "It is only rubber, but she doesn't know that. Hide the snake on her sofa.", "Ep3Lvl2Snake"),
            new("Sour soup", "A noise in the cellar, a dash of vinegar in her bowl. Dinner is served.", "Ep3Lvl3Vinegar") { Needs = [VINEGAR] },
            new("Broken TV", "Knock at the door and run. While she looks for you, her favourite show ends early.",
                "Ep3Lvl4Tv") { Needs = [HAMMER, GLOVES] },
            new("Moustache", "She is in the bath tub, and her portrait hangs upstairs. It has always lacked something.",
                "Ep3Lvl5Moustache") { Needs = [LIPSTICK] },
            new("Burning book", "She fell asleep over her horror story. Give it the ending it deserves: in the fire.", "Ep3Lvl6Book"),
            new("Window trap", "Carry a trap from the cellar to her bedroom and tie it to the window.", "Ep3Lvl7Window") { Needs = [BEAR_TRAP] },
            new("Burnt pizza", "She is baking a pizza. Turn on the radio, then the oven, all the way up.", "Ep3Lvl8Pizza"),
            new("Burning clothes", "Her Sunday clothes lie on the bed. Matches are in the kitchen, and a pan makes a fine noise.",
                "Ep3Lvl9Clothes") { Needs = [MATCH_BOX] },
            new("Spike strip", "Steal her biscuits and she will drive to the shop. Lay something in front of her wheels.", "Ep3Lvl10Car") { OpensChapter = 4 },
        ]),

        new(4, "Before she comes",
        [
            new("Ghost and stink bomb", "She is sweating in the sauna. Make it smell, and let a ghost wait for her at the door.", "Ep4Lvl1Ghost"),
            new("Jelly bath", "Hide her bath salts, and fill the tub with something that wobbles. Be quick.", "Ep4Lvl2Jello"),
            new("Necklace key", "The key hangs round her neck. She will have to sleep very, very well.", "Ep4Lvl3Necklace") { Needs = [SLEEPING_PILLS] },
            new("Fire hazard", "Three piles of homework to grade, one box of matches. Pudrick keeps watch.", "Ep4_FireHazard"),
            new("Hot pizza", "Grind a chilli from her garden and spice up her pizza. Then run.", "Ep4Lvl5Chilli"),
            new("Ghost pianist", "Hide a boombox beside the piano. She will hear the classics, played by nobody.", "Ep4Lvl6Piano"),
            new("Glitter door", "Give her front door some glitter, and move the beehive a little closer.", "Ep4Lvl7Glitter"),
            new("Green car", "She loves her plum car. Green wax would suit it better. Be gone before she comes.", "Ep4Lvl8Wax"),
        ]),

        new(5, "Sleepwalker",
        [
            new("Sleepwalker", "She walks in her sleep and never where you expect her. Collect three gold coins and leave by the gate.", "Ep5Lvl1Bot"),
            new("Sweets in the rain", "The rain keeps her in front of the television, and her sweets are all alone upstairs.", "Ep2Lvl2Sweets"),
            new("Midnight soup", "Even sleepwalkers get hungry. Make it sour.", "Ep3Lvl3Vinegar") { Needs = [VINEGAR] },
            new("Midnight show", "The door won't open for you, but she will, if you knock.", "Ep3Lvl4Tv") { Needs = [HAMMER, GLOVES] },
        ]),

        new(6, "The cat again", [Again()]),

        new(7, "Goblin night",
        [
            new("Goblin night", "A goblin in the garden sells a wire for one gold coin. Dig at the crooked grave.", "Ep7Lvl1Goblin"),
        ]),

        new(8, "The cat is back", [Again()]),

        new(9, "Air raid",
        [
            new("Air raid", "Find the colour notes, program the drone in the shed and look up.", "Ep9Lvl1") { IsDownloaded = true },
        ]),

        new(10, "Itching powder",
        [
            new("Itching powder", "Climb in through the kitchen window and dust her towel. She will dance all night.",
                "ItchingPowderLevel") { Needs = [ITCHPOWDER] },
        ]),

        new(11, "Generous shopping",
        [
            new("Generous shopping", "Her phone knows her password. Her laptop knows the shops. You know what to do.", "Ep11Lvl1Laptop") { IsDownloaded = true },
        ]) { HasFilmFiles = true },

        new(12, "Rocket night",
        [
            new("Rocket night", "She wants to see the fireworks from close up. Some glue will help.", "Ep12Lvl1Rocket") { Needs = [GLUE] },
        ]),

        new(13, "Thin ice",
        [
            new("Thin ice", "She practises her pirouettes beside the frozen pool. Crack it, salt it, and let her skate.",
                "Ep13Lvl1Ice") { Needs = [HAMMER, SALT] },
        ]),

        new(14, "Guard dog",
        [
            new("Guard dog", "A new dog guards the garden. It likes coffee, and she likes it quiet.", "Ep14Lvl1Dog") { Needs = [COFFECUP] },
        ]),

        new(15, "One more cat", [Again()]),
        new(16, "Cats and cats", [Again()]),
        new(17, "Nine lives", [Again()]),

        new(18, "Night shift",
        [
            new("Goblin market", "The goblin is back, and his prices have not changed.", "Ep7Lvl1Goblin"),
            new("Second rocket", "One rocket is never enough.", "Ep12Lvl1Rocket") { Needs = [GLUE] },
        ]),
    ];

    /// <summary>A placeholder level for chapters that aren't open yet.</summary>
    static Mission Again() => new("Cat and trap", "She has locked up the cat again.", "Ep1Lvl4Cat") { Needs = [BEAR_TRAP] };
}
