using Gloomhall_5;
using static Gloomhall_5.TutorialType;
using static HUDElementsID;
using static InstructionMode;
using static LessonGoal;

namespace Content.Levels;

/// <summary>
/// The vocabulary for a level's lessons. A chain of lessons is one of the level's parts, begins at a quiet moment and ends by itself.
/// </summary>
static class Teach
{
    /// <summary>One lesson of a chain.</summary>
    /// <param name="Log">The first part of the names under which the lesson is logged.</param>
    public sealed record Lesson(TutorialType Type, string Says, string Log)
    {
        public HUDElementsID[] Controls { get; init; } = [JOYSTICK, TOUCH_PAD, INTERACTION_BTN, PAUSE_BTN];
        public HUDElementsID Pulses { get; init; }
        public InstructionMode Panel { get; init; } = SIMPLE_MESSAGE;
        public SceneObject? Shows { get; init; }
        public Vector3? LooksAt { get; init; }

        /// <summary>The thing that he is told to get, and what the lesson says instead if he already has one in his bag.</summary>
        public (ItemName Thing, string SaysToOwner) Gets { get; init; } = (ItemName.NONE, "");

        /// <summary>
        /// What the player must do to end the lesson, and where. The lesson also ends when the level shows the instruction
        /// <see cref="Until"/>. Lessons about a screen need neither, because they end when he uses that screen.
        /// </summary>
        public (Asked Deed, Vector3 At, float Metres) Goal { get; init; }

        public string Until { get; init; } = "";
    }

    // -- the first level, step by step

    public static Lesson Walking =>
        new(MOVEMENT_TUTORIAL, "Walk with W, A, S and D", "MovementTutorial") { Goal = (Asked.Walks, default, 2) };

    /// The next lesson must be <see cref="Following"/>, because the game always moves on to that lesson once he has looked around.
    public static Lesson Looking(string until) => new(LOOK_CAMERA_TUTORIAL, "Look around with the mouse", "LookTutorial") { Until = until };

    public static Lesson Following(string says, Vector3 from, Vector3 to, string until) =>
        new(FOOTSTEP_TUTORIAL, says, "FootstepTutorial")
        {
            Shows = LevelWords.Trail(from, to),
            Goal = (Asked.ComesNear, to, 1.2f),
            Until = until,
        };

    public static Lesson Opening(Vector3 door, string until) =>
        new(INTERACT_OPEN_DOOR_TUTORIAL, "Look at the door and press E to open it", "OpenDoorTutorial")
        {
            Goal = (Asked.OpensDoor, door, 0),
            Until = until,
        };

    public static Lesson Collecting(string says, Vector3 over, string until) =>
        new(COLLECT_ITEM_TUTORIAL, says, "CollectTutorial") { Shows = LevelWords.Pointer(over), Until = until };

    public static Lesson Placing(string says, string until) => new(PLACE_ITEM_TUTORIAL, says, "PlaceTutorial") { Until = until };

    public static Lesson Covering(string says, Vector3 at, string until) =>
        new(COVER_ITEM_TUTORIAL, says, "CoverTutorial") { LooksAt = at, Until = until };

    /// <summary>
    /// Runs the lessons in order, beginning when the opening film ends. Afterwards, the screen also shows the item tray and the hints.
    /// The other controls stay hidden, because she comes next, and he should watch her.
    /// </summary>
    public static SceneObject InTurn(params Lesson[] lessons)
    {
        var chain = Chain(lessons);
        chain.InChildren<TutorialsHandler>()!.hudElementsAfterwards = [.. lessons[^1].Controls, INVENTORY_TRAY, DROP_BTN, HINTS_BTN];
        return chain;
    }

    // -- whole chains of lessons

    static readonly HUDElementsID[] bag = [INVENTORY_TRAY, STORE_BUTTON, ENENRGYBAR, PAUSE_BTN];

    /// <summary>At this padlock, he is given the coins for a lock pick, buys one on the bag screen, takes it and opens the lock.</summary>
    /// <param name="until">The instruction after the lock, which ends the lesson if he gets in another way.</param>
    public static SceneObject Lockpick(Vector3 padlock, string until) =>
        Chain(
            [
                InBag(DOOR_LOCK_TUTORIAL, "Locked! Press I and get a lock pick", "DoorLockTutorial") with
                {
                    Panel = INVENTORY_BUTTON_MESSAGE,
                    Gets = (ItemName.LOCKPICK, "Locked! Press I: there is a lock pick in your bag"),
                },
                InBag(ITEM_PURCHASE_TUTORIAL, "Here are some coins: buy a lock pick", "ItemPurchaseTutorial"),
                InBag(ITEM_EQUIP_TUTORIAL, "Now take it out of the bag", "ItemEquipTutorial"),
                new(USE_ITEM_TUTORIIAL, "Look at the padlock and open it with E", "UseItemTutorial")
                {
                    Controls = [.. bag, JOYSTICK, TOUCH_PAD, INTERACTION_BTN, DROP_BTN],
                    Pulses = INTERACTION_BTN,
                    LooksAt = padlock,
                    Until = until,
                },
            ],
            at: padlock,
            // From this many metres he can rattle the padlock that the lessons are about, so they begin there.
            within: 3.4f
        );

    /// <summary>
    /// When he comes here while she is busy elsewhere, his empty stomach makes him tired, which starts <see cref="WhenTired"/>.
    /// It happens only once, and one can of fizzy pop cures it.
    /// </summary>
    public static SceneObject Energy(Vector3 at)
    {
        var point = LevelWords.Volume("Tiring place", at, new(3, 2, 3)).Hidden();
        point.Add(new EnergyTutorialPoint { energyToAssign = 25 });
        var start = new SceneObject("Start") { LocalPosition = at };
        start.Add(
            new LessonStart
            {
                within = 2,
                herDistance = 5,
                learnt = ENERGY_TUTORIAL,
                onBegin = new(Call.Switch(point, true)),
            }
        );
        return new SceneObject("Hungry").With(point, start);
    }

    /// <summary>Teaches a tired player to drink a can of fizzy pop.
    /// This chain of lessons belongs to the house itself, because he can get tired for the first time in any level.</summary>
    public static SceneObject WhenTired()
    {
        var chain = Chain([
            InBag(ENERGY_TUTORIAL, "You are tired: you had no breakfast! Take the free fizzy pop by the front door", "EnergyTutorial") with
            {
                Gets = (ItemName.ENERGY_DRINK, "You are tired: you had no breakfast! Press I: there is a fizzy pop in your bag"),
                Controls = [ALL_ELEMENTS],
                Panel = ENERGY_REFIL_MESSAGE,
                Shows = LevelWords.Pointer(LyingAbout.FirstDrink.Up(0.45).At, to: Stickers.Can),
            },
            InBag(STORE_TUTORIAL, "Here are some coins: get a can of fizzy pop", "StoreTutorial"),
            InBag(ITEM_EQUIP_TUTORIAL, "Now press 1, and drink it", "EnergyEquipTutorial"),
        ]);
        chain.Active = false;
        return chain;
    }

    static Lesson InBag(TutorialType type, string says, string log) =>
        new(type, says, log)
        {
            Controls = bag,
            Pulses = STORE_BUTTON,
            Panel = HINT_PANEL_MESSAGE,
        };

    /// <summary>Soon after this is switched on, he opens the hints, reveals one for free, reads it and closes the page.</summary>
    public static SceneObject Hints()
    {
        var chain = Chain(
            [
                new(HINT_TUTORIAL, "Not sure where to look? Press H for a hint", "HintTutorial")
                {
                    Controls = [ALL_ELEMENTS],
                    Pulses = HINTS_BTN,
                    Panel = HINTS_MESSAGE,
                },
                OnPage(REVEAL_HINT_TUTORIAL, "This one is free", "RevealHintTutorial", REVEAL_HINT),
                OnPage(USE_HINT_TUTORIAL, "Read it carefully. It will stay at the top of the screen", "UseHintTutorial", CLOSE_HINTS) with
                {
                    Pulses = HUDElementsID.NONE,
                },
                OnPage(CLOSE_HINT_TUTORIAL, "Close the page with Esc, and off you go", "CloseHintTutorial", CLOSE_HINTS),
            ],
            after: 2
        );
        chain.InChildren<LessonStart>()!.learnt = REVEAL_HINT_TUTORIAL;
        return chain;

        static Lesson OnPage(TutorialType type, string says, string log, HUDElementsID button) =>
            new(type, says, log)
            {
                Controls = [button],
                Pulses = button,
                Panel = HINT_PANEL_MESSAGE,
            };
    }

    /// <summary>He opens a cupboard, then finds and takes a star, which the lessons put there. All controls stay available.</summary>
    /// <param name="cupboard">A place in front of the cupboard's doors.</param>
    /// <param name="star">Where the star lies.</param>
    public static SceneObject CupboardAndStar(Vector3 cupboard, Vector3 star)
    {
        var above = new Vector3(0, 0.35f, 0);
        HUDElementsID[] all = [ALL_ELEMENTS];
        var chain = Chain(
            [
                new(CUPBOARD_TUTORIAL, "She hides things in cupboards. Walk up to one", "NearCupboardTutorial")
                {
                    Controls = all,
                    Shows = LevelWords.Pointer(cupboard + above),
                    Goal = (Asked.CanUseSomething, cupboard, 2.5f),
                },
                new(CUPBOARD_TUTORIAL, "Open it with E", "CupboardTutorial")
                {
                    Controls = all,
                    Shows = LevelWords.Pointer(cupboard + above),
                    Goal = (Asked.UsesSomething, cupboard, 2.5f),
                },
                new(STAR_LEVEL, "Something glitters over there ...", "StarLevelTutorial")
                {
                    Controls = all,
                    Shows = LevelWords.Pointer(star + above),
                    Goal = (Asked.ComesNear, star, 2.2f),
                },
                new(STAR_COLLECT_TUTORIAL, "A star! Take it: stars buy hints", "StarCollectTutorial")
                {
                    Controls = all,
                    Pulses = INTERACTION_BTN,
                },
            ],
            at: cupboard,
            within: 3
        );
        chain.InChildren<LessonStart>()!.learnt = STAR_COLLECT_TUTORIAL;
        var prize = LyingAbout.Star("Star of the lesson");
        prize.LocalPosition = star;
        prize.SetParent(chain);
        prize.Get<PerkCollectible>()!.isTutorialCollectible = true;
        prize.Get<PerkCollectible>()!.isPrefBasedItem = false;
        // The star appears when the lessons begin; otherwise he might take it before they point at it.
        prize.Active = false;
        chain.InChildren<LessonStart>()!.onBegin.Add(Call.Switch(prize, true));
        return chain;
    }

    // -- building

    static SceneObject Chain(Lesson[] lessons, Vector3 at = default, float within = 0, float after = 0)
    {
        var chain = new SceneObject("Lessons");
        var runs = Part("Teacher's notes", default);
        runs.Active = false;
        runs.Add(
            new TutorialsHandler
            {
                startingTutorial = lessons[0].Type,
                tutorials =
                [
                    .. lessons.Select((lesson, i) => Record(lesson, lessons.ElementAtOrDefault(i + 1)?.Type ?? TutorialType.NONE)),
                ],
            }
        );
        Part("Start", at)
            .Add(
                new LessonStart
                {
                    within = within,
                    after = after,
                    onBegin = new(Call.Switch(runs, true)),
                }
            );
        return chain;

        Tutorial Record(Lesson lesson, TutorialType next)
        {
            lesson.Shows?.SetParent(chain);
            return new()
            {
                name = lesson.Log,
                tutorialText = lesson.Says,
                gets = lesson.Gets.Thing,
                textForOwner = lesson.Gets.SaysToOwner,
                tutorialType = lesson.Type,
                isCompleted = false,
                startLog = lesson.Log + ":Start",
                completionLog = lesson.Log + ":End",
                instructionMode = lesson.Panel,
                tutorialObjects = [lesson.Shows, Goal(lesson, next)],
                hudElementsToShow = [.. lesson.Controls],
                hudElementsToFocus = [lesson.Pulses],
                objectToLookAt = lesson.LooksAt is { } sight ? Part("Sight", sight) : null,
            };
        }

        SceneObject? Goal(Lesson lesson, TutorialType next)
        {
            if (lesson is { Goal.Deed: Asked.None, Until: "" })
                return null;
            var goal = Part("Goal", lesson.Goal.At);
            goal.Active = false;
            goal.Add(
                new LessonGoal
                {
                    deed = lesson.Goal.Deed,
                    metres = lesson.Goal.Metres,
                    until = lesson.Until,
                    CompleteTutorial = true,
                    tutorialToStart = next,
                }
            );
            return goal;
        }

        SceneObject Part(string name, Vector3 place)
        {
            var part = new SceneObject(name) { LocalPosition = place };
            part.SetParent(chain);
            return part;
        }
    }
}
