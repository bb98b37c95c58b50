/*
 * Builds one older pin puzzle by attaching components to pins and people and pointing them at each
 * other. Build first makes a PinBar for each pin line and places the two children, then runs the
 * one wiring method that the puzzle's Older name selects. The wiring methods look pins up by digit
 * in bars and share people, targets and effects through the data component, so both have to be
 * filled before wiring starts. Outcomes are mostly hidden scene objects made by Moment: showing
 * one plays its sound, speech and reactions, and calls hung on it with WhenShown set further
 * changes going.
 */
namespace PullTheString;

/// <summary>Builds the three older pin puzzles.
/// They bring people of their own, are wired by hand, and have no <see cref="Referee"/>: flags say when they are won or lost.</summary>
sealed class OlderLevel(ToyBox box)
{
    readonly SceneObject root = box.Root;
    readonly Board board = box.Board;
    readonly LevelDataRaveZedAve data = new() { levelName = box.Puzzle.Name };
    /// <summary>
    /// Keyed by the digit as a character, so the first pin is '1' and not 1. Asking for a digit
    /// that the puzzle's grid lacks throws.
    /// </summary>
    readonly Dictionary<char, PinBar> bars = [];

    /// <summary>
    /// Throws a FormatException if Older names none of the three wirings; by then the pins and
    /// children already hang on the root.
    /// </summary>
    public void Build()
    {
        root.Add(data);

        // Pin 3 of the fridge puzzle is the one that gets a Plank component in Fridge, so it is
        // drawn as wood.
        foreach (var line in board.Pins())
            bars[line.Number] = Bar(line, box.Puzzle.Older == "fridge" && line.Number == '3' ? Tone.Wood : Tone.Honey);
        data.levelPins = [.. bars.Values.Select(bar => bar.Shaft)];
        // The wirings use Jory_, Welna_ and levelCompleteEffect without null checks, so these have
        // to be set before wire() runs.
        data.Jory_ = Person('J', "Jory");
        data.Welna_ = Person('W', "Welna");
        data.levelCompleteEffect = Gags.Cheers(root);
        Action wire = box.Puzzle.Older switch
        {
            "fridge" => Fridge,
            "gift" => Gift,
            "gorilla" => Gorilla,
            _ => throw new FormatException($"There is no older level \"{box.Puzzle.Older}\""),
        };
        wire();
        // This has to follow wire(), because Fridge puts the Teacher on the Dame there, which
        // makes her the Winner. Gorilla sets no teacherCharacter, so the chain of null checks ends
        // at Jory_.
        root.Add(new EndsByFlags { Winner = data.teacherCharacter?.Get<Teacher>()?.Object ?? data.Jory_ });
    }

    /// <summary>The fridge hangs behind a locked pin. Pulling the plank sends Jory for a walk, right into Dame Vorla's arms.</summary>
    void Fridge()
    {
        box.Verdict.Reason = "Jory walked right into her arms";
        var jory = Children();
        // Bottom holds just the blocks that reach the last row, so wood higher up doesn't get this
        // tag.
        foreach (var floor in box.Bottom)
            floor.Tag = PinTags.Ground;

        var she = data.teacherCharacter = Person('V', "Vorla");
        // The Fridge component below copies its charTag from this tag, so the tag has to be set
        // first.
        she.Tag = "DameVorla";
        var teacher = she.Add(
            new Teacher
            {
                leveldata = data,
                canMoveRandom = false,
                canRunTowardsTarget = true,
                hasObjectsToEnable = true,
                winAnimStateBool = "isVictory",
            }
        );
        she.Add(
            new NeighborSalsaPlayer
            {
                mainCharacter = teacher,
                lips = she.Get<Speech>()!,
                clipsData = [new(Clip("vorla_mutter")), new(Clip("vorla_strict"))],
            }
        );
        // This hidden moment is the hub of the win: the calls below hang on it, so that showing it
        // marks the Dame as down, knocks the fridge away and gives the close-up its subject, while
        // both children switch to isVictory.
        teacher.EnableObjects = Moment("Flattened", she, "bonk", "My poor head!", "isVictory", data.Jory_!, data.Welna_!);
        // The offset goes to the stars' own object, so they circle over her head while the moment
        // itself stays at her face.
        teacher.EnableObjects.Stream(Stickers.Star, Color.White, 6, 0.22f, 0.5f, wide: 0.7f).Object.LocalPosition += Gags.OverHead;
        teacher.EnableObjects.WhenShown(Call.Set(teacher, t => t.isEnemyDown, true));

        var fridge = box.Thing(board.One('A'), Toys.Fridge, 0.55f, 1.5f);
        fridge.LocalPosition += new Vector3(0.12f, 0, 0);
        fridge.Add(new Fridge { charTag = she.Tag });
        // Runs when the moment is shown, not now: the fridge bounces off her, up and to the left.
        teacher.EnableObjects.WhenShown(Call.Set(fridge.Get<Body>()!, body => body.Velocity, new Vector3(-1.7f, 2.5f, 0)));
        teacher.EnableObjects.WhenShown(Call.Set(root.Get<CloseUp>()!, view => view.Cause, fridge));
        // ToyBox.Thing gives 0.25; the higher drag makes the fridge lose speed sooner.
        fridge.Get<Body>()!.Drag = 0.7f;
        // The first pin's component has to exist before the second pin is wired, because the
        // LockedPin keeps it as the pin it depends on.
        var first = bars['1'].Shaft.Add(new Pin { leveldata = data });
        bars['2']
            .Shaft.Add(
                new LockedPin
                {
                    leveldata = data,
                    hasDependentPin = true,
                    dependentPin = first,
                }
            );
        bars['3'].Shaft.Add(new Plank { leveldata = data });

        var seen = Cube(data.teacherCharacter.Position.X - 2.2f, DetectionCube.CubeType.Loose);
        seen.teacherCharacter = teacher;
        // The target is the sensor 2.2 to the left of the Dame, not Jory himself.
        data.targetplayer = seen.Object;
        seen.enableObjectOnPlayerTriggerEnter =
        [
            Moment("Seen", she, "sting_seen", "Got you!", jory.looseAnimStateBool, data.Jory_!, data.Welna_!),
        ];
        Bubbles.Over(she, root, Toys.Fridge, isTarget: true, until: teacher.EnableObjects);
    }

    /// <summary>The path to Welna is open only while the Dame unwraps her gift. The floor under Jory is a trap.</summary>
    void Gift()
    {
        box.Verdict.Reason = "Jory dropped in on the Dame";
        // The gift and the prank point are separate parts at the same spot, so hiding the gift
        // leaves the place that the Dame walks to.
        var gift = data.objectToHide = root.Part("Gift", board.One('?').Foot);
        gift.Cutout(Stickers.Gift, 1, Depth.Thing, new(0, 0.36f));
        data.prankPoint = root.Part("Prank point", board.One('?').Foot);

        var she = data.teacherCharacter = Person('V', "Vorla");
        // The initialiser reads data.prankPoint, so that has to be set above. Strolls reads her
        // position, which Person has already set.
        var teacher = Strolls(
            she.Add(
                new MainCharacter
                {
                    leveldata = data,
                    destinationPoint = data.prankPoint.Part("The player", depth: -1.5f),
                    prankPoint = data.prankPoint,
                    timeDelay = 0.1f,
                    movSpeed = 1.6f,
                }
            )
        );
        teacher.InhandItem = Moment("Bang", she, "explosion", "It bit me!");
        teacher.InhandItem.Burst(Stickers.Star, Color.White, 24);
        teacher.InhandItem.Stream(null, "55445AC0", 9, 0.4f, 0.9f);
        // The cheers are chained to the bang: this component sits on the Bang moment, and the two
        // lists belong together by position, so 1.2 is the delay for levelCompleteEffect.
        teacher.InhandItem.Add(
            new EnableObjectAfterDelay_RaveZedAve { ObjectsToEnable = [data.levelCompleteEffect!], timeToEnable = [1.2f] }
        );

        // Pin 2 is wired before pin 1, because the gate depends on it. Pudrick's platform below is
        // this same pin.
        var cupboard = bars['2'].Shaft.Add(new Platform { leveldata = data, platfomstate = Platform.platformState.Pranked });
        var gate = bars['1']
            .Shaft.Add(
                new Platform
                {
                    leveldata = data,
                    platformType = Platform.PlatformType.LockedPin,
                    dependentPin = cupboard,
                }
            );
        var boy = data.Jory_!.Add(
            new MainCharacter
            {
                characterType = MainCharacter.CharacterType.jory,
                leveldata = data,
                platform = gate,
                movSpeed = 1.7f,
            }
        );
        var girl = data.Welna_!.Add(
            new MainCharacter
            {
                characterType = MainCharacter.CharacterType.Welna,
                leveldata = data,
                PlayerNum = 1,
            }
        );
        // Wired after the three characters, because it holds their components. The two arrays pair
        // up by position: boy and girl get isScared, the teacher gets isJoryCapture. Add or
        // reorder entries in both.
        bars['3']
            .Shaft.Add(
                new Platform
                {
                    leveldata = data,
                    platfomstate = Platform.platformState.Lose,
                    linkedChild = boy,
                    hasDependentCharacters = true,
                    dependentCharacters = [boy, girl, teacher],
                    animatorStrings = [Scared, Scared, "isJoryCapture"],
                }
            );
        boy.isCharacterOnLevel = false;
        // Jory stands on this pin and not on the wood, so its pieces carry the Ground tag that
        // Fridge gives to the bottom blocks.
        foreach (var piece in bars['3'].Pieces)
            piece.Tag = PinTags.Ground;

        // Step takes columns first and then rows, so this is two columns from Pudrick's own cell,
        // in the same row.
        var window = root.Part("Where he listens", board.One('U').Step(2, 0).Foot);
        Strolls(
            Person('U', "Pudrick")
                .Add(
                    new EnemyCharacter
                    {
                        platform = cupboard,
                        destinationPoint = window,
                        movSpeed = 0.6f,
                    }
                )
        );
        Bubbles.Over(data.Jory_, root, Toys.Heart, isTarget: false, until: teacher.InhandItem);
    }

    /// <summary>Pulling the gate starts Jory's walk and freezes the other pins. The gorilla only lets him pass for a banana.</summary>
    void Gorilla()
    {
        box.Verdict.Reason = "The gorilla had no banana";
        var jory = Children();
        var ape = Person('G', "Gorilla");
        ape.Tag = PinTags.Animal;
        ape.Layer = PinLayers.GeneralItems;
        // The floor blocks share this one hidden puff of dust, which lies where the gorilla
        // starts.
        var dust = root.Part("Dust", ape.Position.AsVector2(), shown: false);
        dust.Burst(null, Tone.Cream.Face, 12, size: 0.4f, speed: 1.5f);
        foreach (var floor in box.Bottom)
            floor.Add(new Floor { onGroundPaticle = dust });
        var gorilla = ape.Add(
            new NPC
            {
                leveldata = data,
                isNPC = true,
                destinationPoint = data.Jory_,
                movSpeed = 2.5f,
                stopDistance = 1.35f,
                winAnimStateBool = "isVictory",
                isRoarAnimnEnd = false,
            }
        );
        // This list and objectsEnableTime belong together by position; 0 means that the blow comes
        // without a delay.
        gorilla.objectsToEnable = [Moment("Blow", data.Jory_!, "bonk", "Ouch!", "isPrankDone", data.Jory_!)];
        gorilla.objectsEnableTime = [0];
        gorilla.objectsToEnable[0].Burst(Stickers.Star, Color.White, 16);

        // The trap works only while two switches are on: its own, which pin 1 turns on, and that
        // of this parent, which the meal turns off. If the banana comes first, pulling pin 1 still
        // activates the trap, but under a hidden parent, so Jory can pass.
        var hunger = root.Part("Hunger");
        var trap = Cube(jory.Position.X + 0.65f, DetectionCube.CubeType.playerloose);
        trap.Object.SetParent(hunger);
        trap.Object.Active = false;
        trap.assositedNPCs = [gorilla];
        trap.looseEndAnimations = [jory];
        var meal = Moment("Meal", ape, "eat", "Ook!");
        meal.Cutout(Toys.Banana, 0.6f, Depth.Worn, new(0.2f, -0.25f));
        // Hiding the parent disarms the trap even if pin 1 is pulled later; the gorilla is told in
        // the same moment.
        meal.WhenShown(Call.Switch(hunger, false), Call.To(gorilla, g => g.action(true)));
        gorilla.handItems = [meal];
        box.Thing(board.One('b'), Toys.Banana, 0.22f, 0.85f)
            .Add(
                new prankItems
                {
                    objectType = FallingObject.Objects.banana,
                    isHandItem = true,
                    hitCharacter = gorilla,
                }
            );

        // Hidden until pin 1 shows it, so that the MovePlayer on it doesn't set Jory walking
        // before the gate is open.
        var walk = root.Part("Walk", shown: false);
        walk.Add(new MovePlayer { jory = jory, moveRight = true });
        bars['2'].Shaft.Add(new Pin { leveldata = data });
        bars['3'].Shaft.Add(new Pin { leveldata = data });
        // Wired last of the pins, since it needs the shafts of the others and the walk and trap
        // objects. Opening it freezes pins 2 and 3, so the banana has to be freed before.
        bars['1']
            .Shaft.Add(
                new Pin
                {
                    leveldata = data,
                    canFreezeOther = true,
                    freezePins = [bars['2'].Shaft, bars['3'].Shaft],
                    enableObjectsOnPinOpen = [walk, trap.Object],
                }
            );

        // Stands 0.9 to the right of the gorilla's starting place and brings just Jory's relief;
        // the win belongs to the sensor near Welna.
        var past = root.Part("Past the gorilla", new(ape.Position.X + 0.9f, ape.Position.Y));
        past.Trigger(new(0.2f, 1), new(0, 0.5f));
        past.Add(
            new DetectionCube_Tovik
            {
                isPlayer = true,
                objectsToEnable = [Moment("Relief", data.Jory_!, "jory_giggle", "Phew!")],
                objectsEnableTime = [0],
            }
        );
        var goal = Cube(data.Welna_!.Position.X - 0.6f, DetectionCube.CubeType.Win);
        // Children put the Welna component on her, so it has to run before this lookup.
        goal.winEndAnimations = [jory, data.Welna_.Get<Welna>()!];
        goal.enableObjectOnPlayerTriggerEnter = [data.levelCompleteEffect!];
        Bubbles.Over(ape, root, Toys.Banana, isTarget: false, until: meal);
    }

    // -- shorthand for building these levels

    const string Scared = "isScared";

    /// <summary>
    /// Adds the slide to a pin from ToyBox. The tween starts disabled, so the shaft stays put until
    /// a pin component turns it on; EndPos is the bar's own position when pulled out.
    /// </summary>
    PinBar Bar(PinLine line, Tone tone)
    {
        var bar = box.Pin(line, tone);
        bar.Shaft.Add(
            new MoveTween
            {
                Enabled = false,
                EndPos = bar.OutAt,
                time = 0.42f,
                EaseType = Ease.InQuad,
                ignoreTimeScale = false,
            }
        );
        bar.IsSilent = true;
        return bar;
    }

    /// <summary>
    /// Puts somebody on the cell that holds the sign. The name has to be a key of PinPeople's
    /// builds, or making the person throws.
    /// </summary>
    SceneObject Person(char sign, string who)
    {
        var person = PinPeople.Older(who);
        person.SetParent(root);
        person.Position = new(board.One(sign).Standing, 0);
        return person;
    }

    /// <summary>
    /// Shared by Fridge and Gorilla; Gift gives the children MainCharacter components instead. Jory
    /// starts with CanMove off, and his component is returned so that the wirings can hand it to
    /// sensors and to MovePlayer.
    /// </summary>
    Jory Children()
    {
        data.Jory_!.Tag = PinTags.Player;
        data.Welna_!.Add(
            new Welna
            {
                leveldata = data,
                winAnimStateBool = "isVictory",
                animationClip = Content.People.Cast.Moves.Clip("child_wave"),
            }
        );
        return data.Jory_.Add(
            new Jory
            {
                leveldata = data,
                CanMove = false,
                movSpeed = 1.6f,
                xMinLimit = -2.6f,
                xMaxLimit = 2.6f,
                winAnimStateBool = "isVictory",
                looseAnimStateBool = Scared,
            }
        );
    }

    /// <summary>
    /// Takes the range from where the person stands now, so place them first. Somebody at x = 2
    /// gets limits of 1.3 and 2.7 and turning points at 1 and 3, which lie 0.3 beyond the limits.
    /// </summary>
    T Strolls<T>(T who)
        where T : Wanderer
    {
        var at = who.Position.AsVector2();
        who.xMinLimit = at.X - 0.7f;
        who.xMaxLimit = at.X + 0.7f;
        who.wanderPoint1 = root.Part("Right turn", at + Vector2.UnitX);
        who.wanderPoint2 = root.Part("Left turn", at - Vector2.UnitX);
        return who;
    }

    /// <summary>Adds a sensor that detects people on the lowest floor.</summary>
    DetectionCube Cube(float x, DetectionCube.CubeType type)
    {
        // Rows count from 0 and the last one is wood, so people stand in row Rows - 2: with 10
        // rows, that is row 8. The trigger is 1 high and raised by half of that, so it starts at
        // their feet.
        var cube = root.Part($"{type} cube", new(x, new Place(0, Board.Rows - 2).Foot.Y));
        cube.Trigger(new(0.2f, 1), new(0, 0.5f));
        return cube.Add(new DetectionCube { leveldata = data, detectionType = type });
    }

    /// <summary>A moment at which a person says something, with a sound. `reaction` is a switch in the onlookers' Animators.</summary>
    SceneObject Moment(string name, SceneObject of, string sound, string says, string reaction = "", params SceneObject[] onlookers)
    {
        // Starts hidden, because showing it is the event. The caller keeps the object and hands it
        // to whatever decides when that happens.
        var moment = root.Part(name, shown: false);
        moment.Add(new Follows { Target = PinPeople.FaceOf(of) });
        moment.Sounds(sound);
        // Both lists are made from the same onlookers, so they stay equally long. Without
        // onlookers they are empty, and the default empty reaction isn't used.
        moment.Add(
            new OnenablePlayAnimation
            {
                animators = [.. onlookers.Select(o => o.Get<Animator>()!)],
                AnimatorStrings = [.. onlookers.Select(_ => reaction)],
            }
        );
        Bubbles.Speech(moment, says);
        return moment;
    }
}
