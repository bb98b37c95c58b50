/*
 * Builds the level in which the player lays a bear trap before her door and frees a caged cat,
 * after which a film shows her stepping into the trap. Build places the items and wires up the
 * deeds, Cage hands back three deeds for its chain, padlock and door, and Snap makes the closing
 * film. Trap and cat may be dealt with in either order, since the ending waits for both.
 */
using Content.Gags;
using Content.HouseParts;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>She has locked a cat in the shed. Once it is free, it leads her straight into the trap in front of her own door.</summary>
static partial class CatAndTrap
{
    /// <summary>
    /// The target, the armed trap and many spots in the film are measured from the doorstep and
    /// move along with it. The places on her way there, such as z 25.2 and z 26.3, are plain
    /// numbers and have to be moved by hand.
    /// </summary>
    static readonly Spot doorstep = On(8, 0.03, 28.5),
        cage = On(-7, 0, 5.35, 180);

    [Template("Levels/Ep1Lvl4Cat")]
    static SceneObject Build()
    {
        var trap = Item(BEAR_TRAP, On("cellar/shelf").Shifted(-0.3, 0, 0.05));
        var key = Item(CAGELOCKKEY, On("kitchen/dresser").Shifted(0.35, 0, 0.08));

        var armed = ArmedTrap(doorstep);
        var here = Pointer(doorstep.Up(0.4).At);
        var arrow = Group("Arrow before her door", default, here);
        arrow.Add(
            new OnceCarried
            {
                item = BEAR_TRAP,
                mark = here,
                goesWithIt = true,
            }
        );
        var laid = Target("In front of her door", doorstep.Up(0.1), size: (1.1, 0.3, 1.1)).Wants(BEAR_TRAP);
        laid.Then(armed).Sounds("gun_reload").Hides(laid.Object, arrow);
        var (unchained, unlocked, freed) = Cage();
        // A player with neither the key nor a lock pick can try once, and is told where the key is.
        var tried = Tap<FreeCat>("Free the cat", cage.Shifted(0, 0.8, 0.4), near: 1.1);
        tried.Then(Remarks("Chained and locked! The key is in the kitchen.", seconds: 5)).Sounds("cat_meow").Hides(tried);
        // Taking the key makes the hint needless. So does carrying a lock pick, which has this
        // deed as its mark, and so does opening the chain. The tap also removes itself after one
        // try.
        var equipped = Taken(key).Hides(tried);
        tried.Object.Add(new OnceCarried { item = LOCKPICK, mark = equipped.Done });
        unchained.Hides(tried);
        var steps = SheComes(On(8, 0, 25.2), Enemy_States.FootStepInAnimalTrap).Says(onHerWay: "vorla_alert").Wins(Snap(armed));
        // AllOf asks for no order: whichever of the two deeds comes second sets off the ending.
        // The box at the doorstep is handed over in the same call, so it too waits for both.
        AllOf(laid, freed).Then(steps, WalksInto(doorstep, (0.6, 0.5, 0.6), steps));

        // The key step has an Until because a lock pick can open the padlock as well, and then the
        // key may never be picked up.
        return Level(
            "Ep1Lvl4Cat",
            playerAt: Start.BackGarden,
            herDay:
            [
                IdleForCatLevel,
                Does(DustingForCatLevel).At(On("living/radiotable").Before(0.6)).For(130),
                Does(SitDrinkTeaAndPlaceCup1).For(50),
            ],
            comesLookingAfter: 200,
            glimpse: cage.Up(0.4).Around(0.4),
            locks: [Boarded(Window.Living)],
            steps:
            [
                new("Fetch the trap from the cellar", "the cellar, on the shelf with the jam", trap),
                new("Lay it outside her front door", "the front garden, on the path in front of the porch", laid) { KnowsPlace = true },
                new("Find the cage key in the kitchen", "the kitchen, on the dresser", key) { Until = unlocked },
                new("Free the cat in the shed", "the shed in the back garden", freed),
                TakesCover,
            ]
        );
    }

    /// <summary>
    /// The cat shoots between her ankles; she stamps after it, into the jaws of the trap.
    /// The cat's chain is caught in the trap, too, so now the cat takes her for a walk.
    /// </summary>
    static Reel Snap(SceneObject armed)
    {
        // A second cat, apart from the one in the cage. It starts at z 23.4, behind her place at
        // 25.2, so it has to overtake her on the way to the trap.
        var cat = Copy("People/Cat", On(8.05, 0, 23.4), 1.25).Hidden();
        // The jaws are props of their own because the film turns them by name, LeftJaw to 68
        // degrees and RightJaw to -68. Both names must match the text given to Acts.
        var jaws = Group("Jaws", doorstep, Prop(Items.PrankLooks.BearTrapPlate), Prop(LeftJaw), Prop(RightJaw)).Hidden();
        jaws.LocalScale = new(1.15f);
        var shut = Prop(Items.PrankLooks.BearTrapShut, size: 1.15).Hidden();
        Spot seat = doorstep.Shifted(-0.75, 0, 1.6),
            caught = doorstep.Shifted(-0.1, 0, -0.32),
            leads = doorstep.Shifted(0.05, 0, 2.5),
            flat = doorstep.Shifted(0, 0, 1.1);
        var leash = Prop(Leash, leads).Hidden();
        // One chain is shown by four props in turn: trailing until 1.8, across until 5.5, leash
        // until 7.05 and slack from 7.15. Move a cue that brings one in together with the cue that
        // hides the one before.
        SceneObject trailing = Prop(BrokenChain).Hidden(),
            slack = Prop(SlackChain).Hidden(),
            across = Prop(ChainAcross, doorstep).Hidden();
        var stars = Effect(Trace.Stars);
        // Many cues begin just where a movement ends. Her foot starts down at 3 and takes 0.15, so
        // the click comes at 3.15. The jaws wait until 3.55 and close in 0.06, so the bang at 3.6
        // falls on the snap.
        return Film(
            8.8,
            At(0, Hide(armed), Show(jaws), Wide(jaws).From(22, above: 6), Walks(On(8, 0, 26.3), 0.75, "stroll"), Says("vorla_hum_2")),
            At(0.75, Plays("cat_and_trap")),
            // The cat is dragging the chain that she tied it up with.
            At(0.8, Show(cat), Hangs(trailing, cat), Walks(On(8, 0, 27), 0.5, "cat_run").By(cat), Hear("cat_yowl")),
            At(1.2, Hear("whoosh"), Says("vorla_gasp"), Burst(Trace.Dust, On(8, 0.1, 26.4), 0.6)),
            At(1.3, Slides(seat, 0.5, arc: 0.6).By(cat), Plays("b_pounce").By(cat)),
            At(1.8, Plays("cat_idle").By(cat), Turns(60).By(cat), Says("vorla_anger")),
            // The end of the chain now lies in the trap.
            At(1.8, Hide(trailing), Show(across), Hear("keys_jingle")),
            At(1.9, Wide(jaws, cat).From(10), Slides(caught, 0.9)),
            // Her foot hangs over the trap, comes down, and nothing happens. Yet.
            At(2.85, Insert(jaws, Bone.RightFoot).From(38, above: 6).Room(1.3)),
            At(2.85, Reaches(Bone.RightFoot, doorstep.Up(0.4), 0.05)),
            At(3, Reaches(Bone.RightFoot, doorstep.Up(0.05), 0.15)),
            At(3.15, Hear("light_switch")),
            At(3.55, Acts(jaws, "0 LeftJaw turn 0 0 0 | 0 RightJaw turn 0 0 0 | .06 LeftJaw turn 68 0 0 | .06 RightJaw turn -68 0 0")),
            At(3.6, Bang("bear_trap", 6), Burst(Trace.Pow, doorstep.Up(0.2))),
            At(3.85, LetsGo(Bone.RightFoot), Hangs(shut, Bone.RightFoot), Hide(jaws)),
            At(3.85, Slides(caught.Ahead(0.5), 0.8), Wide(shut).From(32, above: 2), Says("vorla_bear_trap"), Hear("slide_whistle")),
            At(4.75, Hear("thud_body"), Shake(), Wears(stars), Says("vorla_bear_trap_after")),
            At(4.75, Wide(shut).From(38, above: 6).Room(0.9)),
            At(5.5, Stands(leads).By(cat), Plays("b_stand").By(cat), Hide(across), Show(leash), Sticks(leash, cat), Hear("keys_jingle")),
            At(5.5, Insert(shut, cat).From(62, above: 4), Wobbles(shut, 0.1, 0.9, 3), Hear("purr")),
            At(
                6.1,
                Wide(shut, cat).From(62, above: 4),
                Plays("trap_hop2"),
                Walks(leads.Ahead(0.5), 0.65, "cat_walk").By(cat),
                Slides(caught.Ahead(1), 0.6)
            ),
            // The cat tugs her off her feet, and takes a seat on her back.
            At(6.75, Plays("cat_run").By(cat), Plays("trap_tumbles"), Slides(flat, 0.4), Hear("slide_whistle"), Says("vorla_scream")),
            At(7.05, Hide(stars, leash), Says("vorla_hm"), Bang("thud_body", 5), Burst(Trace.Dust, flat.Ahead(0.5).Up(0.1), 0.9)),
            At(7.15, Hangs(slack, Actor), Hangs(cat, Actor, On(0, 0.27, 0.2)), Plays("cat_idle").By(cat), Wobbles(cat, 0.2, 0.5)),
            At(7.15, CloseUp(cat).From(-8, above: 10).Room(1.08)),
            At(7.7, Plays("cat_washes").By(cat), Hear("purr")),
            At(8, LooksAtCamera(), Says("vorla_pain"))
        );
    }

    static (Deed Unchained, Deed Unlocked, Deed Freed) Cage()
    {
        var bars = Prop(Bars, cage);
        bars.Add(new BoxCollider { Center = new(0, 0.45f, -0.04f), Size = new(0.9f, 0.9f, 0.6f) });
        var leaf = Prop(CageDoor, (-0.42, 0, 0.35)).Named("Cage door");
        leaf.Layer = Layers.Number(Constant.LAYER.ITEMS);
        // The leaf's origin is its hinge. The box reaches from 0 to 0.84 along x, so with the leaf
        // at -0.42 from the middle of the cage, the shut door spans -0.42 to 0.42.
        leaf.Add(new BoxCollider { Center = new(0.42f, 0.45f, 0), Size = new(0.84f, 0.84f, 0.05f) });

        var padlock = Padlocks.OnCage(new(0.72f, 0.5f, 0.02f)).Named("Cage lock");
        var chain = Prop(Chain, (0, 0.5, 0.4));
        chain.Layer = leaf.Layer;
        // Reaches from z 0.22 to 0.58, past the padlock, which hangs at 0.35 + 0.02 = 0.37. So
        // from the front he meets the chain first.
        chain.Add(new BoxCollider { Size = new(0.95f, 0.5f, 0.36f) });
        bars.With(leaf.With(padlock), chain);
        Deed unchained = new(chain),
            unlocked = new(padlock);
        padlock.Get<DoorLocked>()!.enable_itemBasedObjectsHandling_OnPlacement = Marks(unlocked);
        chain.Add(
            new CageLock
            {
                toolTipTex = "A chain",
                dependencyItems = [CAGELOCKKEY, LOCKPICK],
                enable_itemBasedObjectsHandling_OnPlacement = Marks(unchained),
            }
        );

        var freed = new Deed(leaf) { Guide = leaf };
        // The deed is marked 0.4 seconds into an opening that takes 0.8, so the cat sets off while
        // the door is still swinging.
        leaf.Add(
            new CageDoorInteraction
            {
                toolTipTex = "The cage",
                isLocked = true,
                once = true,
                isTotallyClosed = true,
                doorPivot = leaf,
                doorOpeningValue = new(0, -110, 0),
                doorOpenTime = 0.8f,
                objectsToEnableOnOpen = [freed.Done],
                timeForEnableObjectsOnOpen = [0.4f],
            }
        );

        var cat = Copy("People/Cat", cage.Up(0.05), 1.1);
        cat.Add(
            new HelpMe
            {
                helpMe = cat.Add(
                    new AudioSource
                    {
                        Clip = Line("cat_meow"),
                        InSpace = true,
                        FarDistance = 25,
                    }
                ),
            }
        );
        // Stays disabled until the film switches it on. It carries the cat from z 5.35 to 5.35 -
        // 1.35 = 4 in 0.4 seconds. The first walk starts at 0.45, so the two don't pull at the cat
        // together.
        var bolts = cat.Add(
            new MovePosition
            {
                Enabled = false,
                positionOffset = new(0, 0, -1.35f),
                moveTime = 0.4f,
                easeType = Ease.Linear,
            }
        );
        var runs = Film(
            3,
            At(0, Calls(Call.Set(bolts, b => b.Enabled, true)), Plays("cat_run").By(cat), Hear("cat_meow")),
            At(0.45, Walks((-3.5, 0, 4), 0.7, null).By(cat)),
            At(1.15, Walks((-2, 0, 12), 1.5, null).By(cat))
        );
        // The last walk ends at 1.15 + 1.5 = 2.65, so the cat is removed only after it has run its
        // whole way.
        freed.Done.Add(new EnableDisableObjects { objectsToDisable = [cat], objectsDisableTime = [2.7f] });
        return (unchained, unlocked, freed.Then(Meanwhile(runs)));

        // Makes one entry for each tool, both pointing to the same deed, so either tool marks it
        // without delay. A tool added to the chain's dependencyItems needs an entry here too, or
        // the chain's deed would not be marked.
        static ItemBasedObjectsHandling[] Marks(Deed opened) =>
            [
                .. new[] { CAGELOCKKEY, LOCKPICK }.Select(item => new ItemBasedObjectsHandling
                {
                    dependencyItem = item,
                    objectsToManipulate = [opened.Done],
                    manipulationTime = [0],
                }),
            ];
    }
}
