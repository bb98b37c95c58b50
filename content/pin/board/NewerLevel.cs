/*
 * Reads the signs of a puzzle's board and builds the matching scene parts, then wires them to a
 * LevelHandler, which holds the people, and a Referee, which holds the goals, gags and things to
 * watch. Build runs the steps in a fixed order: people first, since the goals need them, then the
 * pins, since the lift and the tutorial look them up. Steps for rarer things, such as a lift or a
 * crow, run only if their sign is on the board. The helpers Steam, Ice, Rail and Knob are shared
 * between these steps.
 */
using static PullTheString.Cutouts;

namespace PullTheString;

/// <summary>Builds a pin puzzle of the newer kind: the scene's own people act in it, and a referee decides how it ends.</summary>
sealed class NewerLevel(ToyBox box)
{
    const float Cell = Board.Cell;

    static readonly Dictionary<char, Characters> people = new()
    {
        ['J'] = Characters.JORY,
        ['W'] = Characters.WELNA,
        ['V'] = Characters.TEACHER,
        ['G'] = Characters.GORILLA,
        ['P'] = Characters.PARRIN,
        ['T'] = Characters.TOMSY,
    };

    readonly SceneObject root = box.Root;
    readonly Board board = box.Board;
    readonly Puzzle puzzle = box.Puzzle;
    readonly LevelHandler level = new();
    readonly Referee referee = new();
    /// <summary>
    /// Keyed by the digit that marks the pin on the board. Pins fills it; Lift and Tutorial read
    /// it, so they must run later.
    /// </summary>
    readonly Dictionary<char, PinHandler> pins = [];

    public void Build()
    {
        root.Add(level);
        root.Add(referee);
        // The wallpaper changes every three puzzles and starts over at the end of the list:
        // puzzles 1 to 3 get index 0, puzzles 4 to 6 get index 1.
        level.EnvironmentInLevel = (puzzle.Number - 1) / 3 % BoardPictures.Wallpapers.Length;
        // Find takes all the signs of people at once, and board[at] then tells which of them
        // stands at the place. The list has to be complete before Goals, which makes gags and
        // bubbles from it.
        level.charactersInLevel = [.. board.Find(string.Concat(people.Keys)).Select(at => Start(people[board[at]], at))];
        Goals();
        Pins();
        Liquids.Pour(box);
        Things();
        Dangers();
        Barriers();
        if (board.Has("L"))
            Lift();
        if (board.Has("R"))
            Chute();
        if (board.Has("@"))
            Portal();
        if (board.Has("K"))
            Crow();
        if (board.Has("v"))
            OffDuty();
        if (puzzle.Number == 1)
            Tutorial();
    }

    /// <summary>
    /// Makes an empty part as a marker for where a person begins, turned by 180 degrees, and pairs
    /// it with the person.
    /// </summary>
    CharacterInitData Start(Characters who, Place at)
    {
        var start = root.Part($"Start of {who}", at.Standing);
        start.LocalRotation = Turn.Yaw(180);
        return new(who, start);
    }

    /// <summary>
    /// Gives the referee its win conditions and the hidden parts that it shows. The pins, coins,
    /// banana, lift and crow are handed over by the later steps.
    /// </summary>
    void Goals()
    {
        referee.Level = level;
        referee.WantsWelna = puzzle.Goals.Contains("Welna");
        // Two thirds of the coins are wanted, rounded up: 4 coins need (8 + 2) / 3 = 3, and 3
        // coins need 2. Without a "coins" goal the number is 0.
        referee.CoinsWanted = puzzle.Goals.Contains("coins") ? (board.Find("$").Count() * 2 + 2) / 3 : 0;
        // Goals mix names of mishaps with words such as "coins". IsDefined keeps only exact names
        // of mishaps, so that Parse cannot fail on the rest.
        referee.Pranks = [.. puzzle.Goals.Where(goal => Enum.IsDefined(typeof(Mishap), goal)).Select(Enum.Parse<Mishap>)];
        // Each person gets one gag for each row of the Gags table. The spread enumerates the lazy
        // query exactly once, so the parts are not built twice.
        referee.Gags = [.. level.charactersInLevel.SelectMany(person => Gags.Of(person.character, root))];
        referee.Cheers = Gags.Cheers(root);
        referee.Errand = root.Part("Errand", shown: false);
        referee.Errand.Trigger(new(0.1f), new(0, 0.5f));
        referee.Errand.Add(new WayPoint { animOnReach = AnimState.idle, characterFaceTypeOnEnd = CharacterMoveType.FaceCamera });
        if (board.Has("D"))
        {
            referee.Door = root.Part("Door", board.One('D').Standing);
            referee.Door.Cutout(Toys.Door, 2, Depth.Furniture, new(0, 0.8f));
        }
        Bubbles.Add(root, referee, level.charactersInLevel.Select(person => person.character), board.Has("b"));
        // Hero is read here, after the referee has received its level and goals.
        box.Verdict.Loser = referee.Hero;
    }

    /// <summary>
    /// Works in two passes: the first makes a handler for each pin and stores it both with the
    /// referee and in the dictionary, the second links the handlers with each other.
    /// </summary>
    void Pins()
    {
        foreach (var line in board.Pins())
        {
            var bar = box.Pin(line, Tone.Honey);
            referee.Pins.Add(
                pins[line.Number] = bar.Shaft.Add(
                    new PinHandler
                    {
                        pinID = line.Number - '0',
                        openPinTime = 0.42f,
                        openPosition = bar.OutAt,
                        shakePosition = new(line.Along * 0.07f, 0),
                    }
                )
            );
        }
        // A pin may depend on one that comes later on the board, so links can only be made when
        // all handlers exist. A key or jammed pin that is not on the board throws here.
        foreach (var (number, pin) in pins)
        {
            pin.preDependantPins = [.. puzzle.Keys(number).Select(key => pins[key])];
            pin.postDependantPins = [.. puzzle.Jammed(number).Select(jammed => pins[jammed])];
        }
    }

    // -- things that fall

    void Things()
    {
        // The coins go into an array because the referee and MoveCoins must hold the same objects;
        // a lazy query would create a new set for each reader.
        SceneObject[] coins = [.. board.Find("$").Select(Coin)];
        referee.Coins = coins;
        referee.CoinsFly = root.Part("Coins fly", shown: false);
        referee.CoinsFly.Add(new MoveCoins { coins = coins, target = referee.CoinsFly });
        // A rock and a cake are both missiles and differ in the mishap; the cake alone is marked
        // as used up.
        foreach (var at in board.Find("o"))
            box.Thing(at, Toys.Rock, 0.3f, 0.82f).Add(new Missile { Does = Mishap.Bonked });
        foreach (var at in board.Find("c"))
            box.Thing(at, Toys.Cake, 0.3f, 0.95f).Add(new Missile { Does = Mishap.Caked, IsUsedUp = true });
        // A hive gets no Missile, unlike rock and cake; its layer sets it apart. The spread of 180
        // lets the bees swarm out in all directions.
        foreach (var at in board.Find("h"))
        {
            var hive = box.Thing(at, Toys.Hive, 0.32f, 0.95f);
            hive.Layer = PinLayers.GeneralItems;
            hive.Stream(Toys.Bee, Color.White, 4, 0.2f, 0.5f, wide: 0.9f).Spread = 180;
        }
        foreach (var at in board.Find("b"))
        {
            var banana = referee.Banana = box.Thing(at, Toys.Banana, 0.22f, 0.85f);
            banana.Layer = PinLayers.Collected;
            banana.Add(new prankItems { objectType = FallingObject.Objects.banana });
        }
        // Each bomb gets a blast of its own, which stays hidden until the bomb needs it.
        foreach (var at in board.Find("B"))
        {
            var bomb = box.Thing(at, Toys.Bomb, 0.22f, 0.85f);
            bomb.Trigger(new(0.5f));
            bomb.Add(new Bomb { Blast = Gags.Blast(root) });
        }
    }

    /// <summary>
    /// Coins in even rows move 0.05 to the left and those in odd rows 0.05 to the right, so coins
    /// in neighbouring rows are 0.1 apart sideways.
    /// </summary>
    SceneObject Coin(Place at)
    {
        var coin = box.Thing(at, Stickers.Coin, 0.19f, 0.52f);
        coin.Layer = PinLayers.Coins;
        // Coins exactly on top of each other would never tumble.
        coin.LocalPosition += new Vector3(at.Row % 2 * 0.1f - 0.05f, 0, 0);
        // Only a board with lava needs coins that detect it; elsewhere they go without the extra
        // trigger.
        if (!board.Has("%"))
            return coin;
        coin.Trigger(new(0.16f));
        coin.Add<LavaDetect>();
        return coin;
    }

    // -- things that stay in place

    void Dangers()
    {
        foreach (var at in board.Find("^"))
        {
            var spikes = root.Part("Spikes", at.Foot);
            spikes.Cutout(Toys.Spikes, 0.66f, Depth.Thing, new(0, 0.2f));
            spikes.Trigger(new(Cell, 0.2f), new(0, 0.1f));
            spikes.Add(new Danger { Does = Mishap.Spiked });
        }
        // Neighbouring 'F' places become one wide fire. Its centre lies (count - 1) / 2 cells
        // right of the first place: with three places that is one cell, the middle of the run.
        // Tubs and the lift are centred in the same way.
        foreach (var (first, count) in board.Runs('F'))
            Campfire(root.Part("Campfire", first.Foot + new Vector2((count - 1) * Cell / 2, 0)), count * Cell);
        foreach (var (first, count) in board.Runs('u'))
        {
            var tub = root.Part("Tub", first.Foot + new Vector2((count - 1) * Cell / 2, 0));
            tub.Cutout(Toys.Tub, count * Cell * 1.2f, Depth.Wet, new(0, 0.3f));
            tub.Trigger(new(count * Cell, 0.4f), new(0, 0.2f));
            // The tub has two detectors, one for fire, which answers with steam, and one for
            // coins, which has none.
            tub.Add(new WaterFireDetection { collisionType = CollisionObjectType.Fire, Stones = Steam(tub, count * Cell) });
            tub.Add(new WaterFireDetection { collisionType = CollisionObjectType.Coin });
        }
    }

    /// <summary>
    /// Picture, sparks, sound and the burning trigger all sit on the "Flames" part, apart from the
    /// logs. Switching off this one part therefore ends the danger and the noise together and
    /// leaves the logs in place.
    /// </summary>
    static void Campfire(SceneObject fire, float wide)
    {
        fire.Cutout(Toys.Logs, wide * 1.15f, Depth.Thing, new(0, 0.14f));
        var flames = fire.Part("Flames");
        flames.Cutout(Toys.Flame, wide * 1.15f, Depth.Thing + 0.01f, new(0, 0.62f)).Object.Add(new Sways { Stretch = 0.08f, Pace = 9 });
        flames.Stream(Toys.Spark, Color.White, 9, 0.14f, 1.5f, wide);
        flames.Trigger(new(wide * 0.8f, 1), new(0, 0.5f));
        flames.Add(new Danger { Does = Mishap.Burnt });
        flames.Sounds("fire", loops: true);
        fire.Trigger(new(wide, 0.5f), new(0, 0.25f));
        // The count of 8 is more than the six drops that Liquids puts into one place, so a single
        // place of water falls short of it.
        fire.Add(
            new WaterFireDetection
            {
                collisionType = CollisionObjectType.Water,
                CountToEnableParticles = 8,
                disableWaterFire = flames,
                Stones = Steam(fire, wide),
            }
        );
    }

    /// <summary>
    /// A hidden puff that lasts 1.2 and does not loop, with a hiss. It sits 0.5 above the part it
    /// is given, which Ice has to allow for.
    /// </summary>
    static SceneObject Steam(SceneObject over, float wide)
    {
        var steam = over.Part("Steam", new(0, 0.5f), shown: false);
        var cloud = steam.Stream(null, "FFFFFFC0", 16, 0.55f, 1.3f, wide);
        cloud.Loops = false;
        cloud.Duration = 1.2f;
        steam.Sounds("pin_quench");
        return steam;
    }

    void Barriers()
    {
        foreach (var at in board.Find("i"))
            Ice(at.Middle, new(Cell), Vector2.UnitX).Cutout(Toys.Ice, Cell * 1.3f, Depth.Thing);
        // The slope needs at least two 'I' places; with fewer the pattern does not match and
        // nothing is built. Only the first and the last place count, and those between them are
        // skipped.
        if (board.Find("I").ToArray() is [var top, .., var foot])
        {
            // The distance runs between the middles of the end cells, so half a cell diagonal is
            // added at each end. For two cells that touch at a corner this gives 2 * sqrt(2)
            // cells, from outer corner to outer corner.
            var length = Vector2.Distance(top.Middle, foot.Middle) + Cell * MathF.Sqrt(2);
            var slope = Ice((top.Middle + foot.Middle) / 2, new(length, Board.PinThickness), foot.Middle - top.Middle);
            // The pictures are 0.5 in size but only 0.42 apart, so they overlap and show no gaps.
            // x runs along the slope, since it is local to the turned ice.
            for (var x = Cell / 2 - length / 2; x < length / 2; x += 0.42f)
                slope.Cutout(Toys.Ice, 0.5f, Depth.Thing, new(x, -0.12f));
        }
        foreach (var at in board.Find("x"))
        {
            // The name comes from Bomb and not from a text here, so that both sides agree on what
            // a crate is called.
            var crate = root.Solid(Bomb.Crate, at.Middle, new(Cell));
            crate.Cutout(Toys.Crate, Cell * 1.28f, Depth.Thing);
        }
    }

    SceneObject Ice(Vector2 at, Vector2 size, Vector2 along)
    {
        var ice = root.Solid("Ice", at, size, along);
        // The trigger reaches beyond the ice, so that the ice melts before the lava can run off it.
        ice.Trigger(size + new Vector2(0.3f));
        ice.Add<LavaDetect>();
        // The steam hangs on the root and not on the ice, so it does not depend on the ice staying
        // there. Its part is placed 0.5 lower to cancel the 0.5 that Steam adds, which puts the
        // cloud at the middle of the ice.
        ice.Add(new Leaves { Behind = Steam(root.Part("Thaw", at - new Vector2(0, 0.5f)), size.X * 0.7f) });
        return ice;
    }

    // -- things that the player drags

    void Lift()
    {
        var (first, count) = board.Runs('L').Single();
        var rest = first.Shelf + new Vector2((count - 1) * Cell / 2, 0);
        var goal = board.One(':').Shelf.Y;
        Rail(rest, goal);
        var lift = root.Solid("Lift", rest, new(count * Cell, Board.PinThickness));
        lift.Cutout(BoardPictures.Plank(count * Cell, Tone.Tomato), count * Cell + 2 * BoardPictures.PinMargin, Depth.Pin);
        Knob(lift, new(0, -0.12f));
        lift.Grip(new(count * Cell, 2), new(0, 0.6f));
        // Looks at the place one row above the lift, count / 2 steps from its left end: the middle
        // one of three, the right one of two. If nobody stands there, the lift is for NONE.
        var rider = board[first.Step(count / 2, -1)];
        // The goal may lie above or below the resting place. Min and Max put the limits in order,
        // and isMaxSuccess tells which of the two is the goal.
        referee.Lift = lift.Add(
            new PinSlider
            {
                playerType = people.GetValueOrDefault(rider, Characters.NONE),
                isMaxSuccess = goal > rest.Y,
                ydistanceMin = MathF.Min(goal, rest.Y),
                ydistanceMax = MathF.Max(goal, rest.Y),
                DependentPins = [.. puzzle.Jammed('L').Select(jammed => pins[jammed])],
            }
        );
        lift.Add<Draggable>();
        var bell = root.Part("Bell", shown: false);
        bell.Sounds("desk_bell");
        referee.Lift.onSliderReach.Add(Call.Switch(bell, true));
        box.Warning(lift.Sign("Tags"), 'L', new(count * 40 + 24, -26));
    }

    /// <summary>
    /// Builds a turning plank that is steered by a handle on a rail. The handle moves between 'Y'
    /// and ':', while the plank stays at 'R' and turns towards it.
    /// </summary>
    void Chute()
    {
        const float Length = 4.9f * Cell;
        Vector2 start = board.One('Y').Middle,
            end = board.One(':').Middle;
        Rail(start, end.Y);
        var handle = root.Part("Handle", start);
        Knob(handle, default);
        handle.Grip(new(0.9f), depth: -3);
        // The goal may be higher or lower than the start, so the limits are sorted here.
        handle.Add(new mouseDrag_y_axis { MinPos = MathF.Min(start.Y, end.Y), MaxPos = MathF.Max(start.Y, end.Y) });
        handle.Add<Draggable>();

        // The chute always faces its handle, not the player, so its picture is turned by 90 degrees to face him.
        var chute = root.Part("Chute", board.One('R').Middle);
        chute.Layer = PinLayers.Ground;
        chute.LookAt(new(start, 0));
        // The long side lies along z because that is the axis LookAt points at the handle. The
        // picture is long in x, hence the extra turn of its "Face" part.
        chute.Add(new BoxCollider { Size = new(1.2f, Board.PinThickness, Length) });
        chute.Add(new PinRotator { lookAt = handle });
        var face = chute.Part("Face");
        face.LocalRotation = Turn.Yaw(-90);
        face.Cutout(BoardPictures.Plank(Length, Tone.Tomato), Length + 2 * BoardPictures.PinMargin, Depth.Pin);
        face.Cutout(
            BoardPictures.Plank(1, Tone.Cream),
            1 + 2 * BoardPictures.PinMargin,
            Depth.Pin + 0.01f,
            new(Length / 2 + 0.1f, 0)
        ).Object.LocalScale *= new Vector3(1, 0.4f, 1);
        // The screw belongs to the root, so it stays still while the chute turns around it.
        root.Cutout(Toys.Screw, 0.4f, Depth.Pin - 0.01f, board.One('R').Middle);
    }

    static void Knob(SceneObject on, Vector2 at) =>
        on.Cutout(Toys.Knob, 0.72f, Depth.Pin - 0.02f, at).Object.Add(new Sways { Stretch = 0.05f, Pace = 5 });

    /// <summary>
    /// Draws the upright track from a point to a height; the order of the two heights does not
    /// matter. On a board with a chute it lies just next to the pins in depth instead of among the
    /// furniture.
    /// </summary>
    void Rail(Vector2 from, float to)
    {
        var length = MathF.Abs(to - from.Y);
        var depth = board.Has("R") ? Depth.Pin + 0.02f : Depth.Furniture;
        var rail = root.Cutout(
            BoardPictures.Plank(length, Tone.Plum),
            length + 2 * BoardPictures.PinMargin,
            depth,
            new(from.X, (from.Y + to) / 2)
        );
        rail.Object.LocalRotation = Lying(Vector2.UnitY);
        rail.Object.LocalScale *= new Vector3(1, 0.55f, 1);
    }

    // -- things that move by themselves

    void Portal()
    {
        SceneObject entry = Whirl('@'),
            exit = Whirl('O');
        entry.Trigger(new(3 * Cell, Cell));
        var portal = entry.Add(
            new Portal
            {
                TimeRequired = 9,
                isVectorLocalPos = board.Has("$"),
                LocalPosOfEnd = exit.LocalPosition,
            }
        );
        var whoosh = entry.Add(new PlaySound { source = entry.Add<AudioSource>(), clips = [Clip("pin_portal")] });
        // One trigger does two things, first the move to the exit and then the sound. Index 0 is
        // the only clip in the list.
        portal.onPortalTrigger = new(Call.To(portal, p => p.MoveObjectToPoint(exit)), Call.To(whoosh, w => w.PlayClip(0)));

        // Sparks fly from one end to the other, so that the player sees where the portal leads.
        var spark = root.Part("Spark", board.One('@').Middle);
        spark.Stream(Toys.Spark, "E8B8FF", 22, 0.13f, 0.1f, wide: 0.1f);
        var flight = spark.Add(
            new MoveObjectInPath
            {
                moveItem = spark,
                moveTime = 1.6f,
                isLoop = true,
            }
        );
        // The spark starts at the entry, so the path names the exit first and then leads back to
        // the entry for the next round.
        spark.Add(new MoveObjectData { mover = flight, path = [exit, entry] });

        // Both ends are built alike, but with different pictures and opposite spins, so that the
        // player can tell entry from exit.
        SceneObject Whirl(char sign)
        {
            var whirl = root.Part("Portal", board.One(sign).Middle);
            whirl
                .Cutout(sign == '@' ? Toys.PortalIn : Toys.PortalOut, 1.45f, Depth.Furniture)
                .Object.Add(new Sways { Spin = sign == '@' ? 160 : -160 });
            return whirl;
        }
    }

    void Crow()
    {
        var perch = board.One('K').Middle;
        var crow = root.Part("Crow", perch);
        crow.Cutout(Toys.Crow, 1, Depth.Worn);
        var wing = crow.Part("Wing", new(-0.05f, 0.02f));
        wing.Cutout(Toys.Wing, 0.9f, Depth.Worn - 0.01f);
        wing.Add(new Sways { Stretch = 0.9f, Pace = 14 });
        crow.Add<AudioSource>();
        var voice = crow.Add(new BirdAudioHandler { clips = Clip("crow").Variations });
        // Counts the steps from the crow to the first wall on its right, marked '#' or '|'; a row
        // without one throws. The same reach is then used to the left. With a wall 4 steps away,
        // it is 4 - 1.6 = 2.4 cells.
        var room = Enumerable.Range(1, Board.Columns).First(right => board[board.One('K').Step(right, 0)] is '#' or '|');
        var flight = crow.Add(new GenericWaypoint { movetime = 0.7f, waypoints = Round(perch, (room - 1.6f) * Cell) });
        var attack = root.Part("Attack", shown: false)
            .Add(
                new UpdateNewWaypoints
                {
                    ObjecttoMove = flight,
                    shouldmoveinloop = true,
                    children = Round(default, 0.4f),
                }
            );
        referee.Crow = crow.Add(new Crow { Voice = voice, Attack = attack });

        // Gives four turns: left, top, right, bottom. Dividing 0.15 by the reach cancels the later
        // multiplication, so the loop is 0.15 high above and below however wide it is. The turns
        // hang on the root, so they do not move with the crow.
        Waypoints[] Round(Vector2 middle, float reach) =>
            [
                .. new Vector2[] { new(-1, 0), new(0, 0.15f / reach), new(1, 0), new(0, -0.15f / reach) }.Select(way => new Waypoints(
                    root.Part("Turn", middle + way * reach)
                )),
            ];
    }

    // -- the first level

    void OffDuty()
    {
        var at = board.One('v');
        level.charactersInVarientLevel = [Start(Characters.TEACHER, at)];
        var seat = level.varientLevelObject = root.Part("Armchair", at.Foot, shown: false);
        seat.Cutout(Toys.Armchair, 1.7f, Depth.Furniture, new(0, 0.62f));
        seat.Trigger(new(0.2f), new(0, 0.5f));
        seat.Add(
            new WayPoint
            {
                animBeforeStartReach = AnimState.idle,
                animOnReach = AnimState.TeacherSitAndWatchTV,
                characterFaceTypeOnEnd = CharacterMoveType.FaceCamera,
            }
        );
    }

    void Tutorial()
    {
        // Single makes it a rule that the first puzzle has exactly one pin; with none or several
        // this throws.
        var pin = board.Pins().Single();
        level.isTutorialLevel = true;
        var lesson = level.tutorialObject = root.Part("Tutorial", pin.Head + pin.Along * 1.4f, shown: false);
        var hand = lesson.Cutout(Toys.Hand, 1.1f, Depth.Bubble).Object;
        // The hand moves up and down below the lesson's middle, between -0.75 and -0.42, and so
        // imitates a click.
        hand.Add(
            new MoveTween
            {
                StartPos = new(0, -0.75f, Depth.Bubble),
                EndPos = new(0, -0.42f, Depth.Bubble),
                shouldResetStartPos = true,
                time = 0.45f,
                EaseType = Ease.InOutQuad,
                loopType = LoopKind.PingPong,
            }
        );
        lesson.Sign("Words", new(0.55f, -1.6f)).Heading("Click the pin!", 64, 0, 0, 560, 90, Tone.Plum);
        // Opening the pin hides hand and words together, since both belong to the lesson.
        pins[pin.Number].OnPinOpened.Add(Call.Switch(lesson, false));
    }
}
