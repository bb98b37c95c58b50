using Content.Pictures;
using static Content.Levels.LevelWords;
using static TaskName;

namespace Content.Levels;

/// <summary>She cooks, smells her meal and drops onto the couch, where a pin waits.</summary>
static class PinOnTheCouch
{
    /// <summary>The number by which the pin is known in the player's pocket.</summary>
    const int Pin = 11;

    static readonly Vector3 porch = new(8, 0, 27.5f),
        hall = new(8, 0, 23.5f),
        coat = new(6.6f, 1.1f, 23.5f),
        seat = House.Spot("living/sofa").Position;

    static readonly Step[] steps =
    [
        new("Walk to the house", "the front garden"),
        new("Open the door", "the porch"),
        new("Search the coat", "the hall, on the coat stand"),
        new("Put the pin on the couch", "the living room"),
        new("Cover it and wait", "the living room"),
    ];

    static SceneObject Base(string name, params SceneObject[] parts) =>
        Level(
            name,
            playerAt: Start.Path,
            herDay: [Cooking, SmellMeal],
            steps: steps,
            parts: [Reach("Porch", porch, new(3, 2, 2), step: 1), Reach("Hall", hall, new(3, 2, 2), step: 2), .. parts]
        );

    // -- the player knows his way about

    [Template("Levels/Ep1Lvl1Free")]
    static SceneObject Free()
    {
        var inCoat = DrawingPin();
        inCoat.LocalPosition = coat;
        var key = inCoat.Add(new Collectable { ObjectID = Pin });
        var search = Tap<ToolCollection>("Search the coat", coat, 0.9f, t => t.mObject = inCoat, Tell(3));
        search.interactionBtn!.Get<Button>()!.OnClick.Add(Call.To(key, k => k.onCollection()));

        var answer = new Answer(seat with { Y = 0, Z = 21 }, Faces: 180, Enemy_States.SitOnPinReaction) { Shot = (205, 2, 3.3f), After = 2 }
            .Wins(after: 5)
            .Build()
            .Object;
        var spot = Volume("Spot", seat, new(0.5f, 0.3f, 0.5f));
        var cover = Cover();
        var button = CoverButton();
        spot.Add(new DetectPinObject { HudObject = button, onPlaced = new(Call.Switch(cover, true), Call.Switch(answer, true)) });

        // It slides in from the edge of the seat.
        var onSeat = DrawingPin();
        onSeat.LocalPosition = seat - new Vector3(0, 0, 0.22f);
        onSeat.Tag = "pinObject";
        onSeat.Add(new SphereCollider { IsTrigger = true, Radius = 0.05f });
        onSeat.Add(new Body { IsFixed = true });
        onSeat.Add(new MoveToObject { targetObject = spot });
        var couch = Tap<ChairWithPin>("Place the pin", seat, 1.5f, c => c.DependencyObjectId = Pin, onSeat, Tell(4));
        return Base("Ep1Lvl1Free", search.Object, inCoat, couch.Object, spot, button.Object, cover, answer);
    }

    static TestHud CoverButton()
    {
        var sheet = Sheets.Sheet("Cover button");
        var press = sheet.Press("Cover it", Tone.Mint, 230, -66, 250, 78, Key.E);
        press.Object.Word("Cover it", Tone.Mint, 40, 0, 3, 230, 70);
        press.Object.Active = false;
        return sheet.Add(new TestHud { interactionBtn = press.Object });
    }

    // -- the very first play teaches everything

    [Template("Levels/Ep1Lvl1Tutorial")]
    static SceneObject Guided()
    {
        SceneObject pocket = new("Pocket") { Active = false },
            pin = DrawingPin(),
            onSeat = DrawingPin(),
            cover = Cover();
        pin.LocalPosition = coat;
        pin.SetParent(pocket);
        onSeat.LocalPosition = seat;
        onSeat.Active = false;

        var sits = new SceneObject("She will sit down") { Active = false };
        sits.Add(new NextTask { task = IdleForPinLevel });
        var lay = Placer("Cover the pin", seat, cover, sits);
        var place = Placer("Place the pin", seat, onSeat, lay.Object, Tell(4));
        var take = Tap<ToolCollection>("Take the pin", coat, 1.2f, t => t.mObject = pin, place.Object, Tell(3));
        take.Object.SetParent(pocket);
        var search = Tap<TutorialCollect>(
            "Search the coat",
            coat,
            1.2f,
            t =>
            {
                t.mObject = CoatPocket();
                t.rotateJoystickTutorial = pocket;
            }
        );

        var lessons = Teach.InTurn(
            Teach.Walking,
            Teach.Looking(until: "Search the coat"),
            Teach.Following("Go up to her front door", from: new(8, 0, 31.6f), to: new(8, 0, 27), until: "Search the coat"),
            Teach.Opening(door: new(8, 0, 25.3f), until: "Search the coat"),
            Teach.Collecting(
                "Search the coat beside the front door",
                over: coat + new Vector3(0.4f, 0.3f, 0),
                until: "Put the pin on the couch"
            ),
            Teach.Placing("Put the pin on the couch in the living room", over: seat + new Vector3(0, 0.55f, 0), until: "Cover it and wait"),
            Teach.Covering("Now cover it, and hide", at: seat)
        );

        var template = Base(
            "Ep1Lvl1Tutorial",
            lessons,
            search.Object,
            search.mObject!,
            pocket,
            place.Object,
            lay.Object,
            onSeat,
            cover,
            sits
        );
        template.Get<LevelData>()!.IsTutorialLevel = true;
        return template;
    }

    /// <summary>Offers itself while the player stands there, since a placer waits to be presented.</summary>
    static ToolPlacer Placer(string says, Vector3 at, SceneObject placed, params SceneObject[] then)
    {
        var placer = Tap<ToolPlacer>(says, at, 1.5f, p => p.mObject = placed, then);
        var button = placer.interactionBtn!;
        button.Get<Button>()!.OnClick.Add(Call.To(placer, p => p.OnInteraction()));
        placer.Object.Add(
            new PlayerEnterEvents
            {
                OnTriggerEnterEvent = new(Call.Switch(button, true)),
                OnTriggerExitEvent = new(Call.Switch(button, false)),
            }
        );
        placer.Object.Active = false;
        return placer;
    }

    static SceneObject CoatPocket() => new("Coat pocket") { LocalPosition = coat };

    // -- things

    static SceneObject DrawingPin()
    {
        var pin = new SceneObject("Pin");
        pin.Add(new Model { Mesh = pinShape });
        return pin;
    }

    /// <summary>Large enough for everybody but her.</summary>
    static readonly Mesh pinShape = MeshBuilder.Later(
        "Drawing pin",
        m =>
        {
            m.Use(Surfaces.Gloss, Palette.Tomato);
            m.Lathe(0, 0, 0, [(0, 0), (0.045, 0.002), (0.045, 0.012), (0.02, 0.018), (0.016, 0.04), (0.03, 0.05), (0, 0.056)]);
            m.Use(Surfaces.Metal, Palette.Steel);
            m.Bar((0, 0.05, 0), (0, 0.11, 0), 0.004);
        }
    );

    static SceneObject Cover()
    {
        var cover = new SceneObject("Cover") { LocalPosition = seat, Active = false };
        cover.Add(new Model { Mesh = coverShape });
        return cover;
    }

    /// <summary>A round one with a wavy rim, in rings of colour; the pin pokes up in its middle.</summary>
    static readonly Mesh coverShape = MeshBuilder.Later(
        "Crocheted cover",
        m =>
        {
            ReadOnlySpan<Color> colors = [Palette.Mustard, Palette.Ivory, Palette.Tomato, Palette.Ivory, Palette.Mustard];
            for (var ring = 0; ring < colors.Length; ring++)
            {
                double from = ring * 0.2;
                m.Use(Surfaces.Fabric, colors[ring]);
                m.Sheet(
                    48,
                    3,
                    (u, v) =>
                    {
                        var (s, c) = Math.SinCos(u * Math.Tau);
                        double away = from + v * 0.2,
                            reach = away * 0.29 * (1 + 0.05 * away * Math.Cos(u * Math.Tau * 12));
                        var height = 0.025 + 0.09 * Math.Exp(-away * away * 12) + 0.012 * away * away * Math.Sin(u * Math.Tau * 12);
                        return new((float)(c * reach), (float)height, (float)(s * reach));
                    },
                    closed: true
                );
            }
        }
    );
}
