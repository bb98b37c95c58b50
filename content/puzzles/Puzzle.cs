using Gloomhall_5;

namespace Content.Puzzles;

/// <summary>
/// A thing in the house, and the screen that opens when it is used.
/// Each kind of puzzle has a method, whose result can be used directly as one of a level's parts.
/// </summary>
/// <remarks>Objects that are passed in as outcomes are hidden at first, and switched on by the puzzle.</remarks>
sealed partial class Puzzle
{
    readonly SceneObject group;

    Puzzle(string name) => group = new(name);

    /// <summary>The thing that the player looks at and uses. Footsteps can lead to it.</summary>
    public SceneObject Thing { get; private set; } = null!;

    public static implicit operator SceneObject(Puzzle puzzle) => puzzle.group;

    /// <summary>Hides the thing until the level switches it on.</summary>
    public Puzzle Hidden()
    {
        Thing.Active = false;
        return this;
    }

    // -- in the house

    /// <param name="at">The offset from the place, in metres: right, up, ahead.</param>
    SceneObject Stand(string name, string on, Vector3 at = default)
    {
        var place = House.Spot(on);
        var turn = Turn.Yaw(place.Yaw);
        return Thing = group.Part(name, place.Position + Vector3.Transform(at, turn), place.Yaw);
    }

    /// <summary>While he looks at `part`, he gets a use button, which switches on `shown`.</summary>
    static T Opens<T>(SceneObject part, SceneObject shown, Vector3 size, Vector3 center = default)
        where T : EnvironmentInteractable, new()
    {
        part.Layer = Layers.Number(Constant.LAYER.INTERACTABLE);
        var shape = part.Add(new BoxCollider { Center = center, Size = size });
        return part.Add(
            new T
            {
                toolTipTex = part.Name,
                objectCollider = shape,
                objectsToEnable = [shown],
                objectsEnableTime = [0],
            }
        );
    }

    static EnvironmentInteractable Opens(SceneObject part, SceneObject shown, Vector3 size, Vector3 center = default) =>
        Opens<EnvironmentInteractable>(part, shown, size, center);

    SceneObject Outcome(SceneObject thing)
    {
        thing.Active = false;
        if (thing.Parent == null)
            thing.SetParent(group);
        return thing;
    }

    /// <summary>Makes these calls each time the returned object is switched on.</summary>
    SceneObject Relay(string name, params Call[] calls)
    {
        var relay = Outcome(new(name));
        relay.Add(new EnableDisableInvoke { onEnable = new([.. calls, Call.Switch(relay, false)]) });
        return relay;
    }

    /// <summary>Plays a sound that belongs to the puzzle, so it keeps playing after the screen is closed.</summary>
    Call Sounds(string clip) => Call.To(group.Part(clip).Add(new AudioSource { Clip = Clip(clip) }), s => s.Play());

    // -- on the screen

    /// <summary>
    /// A screen. The player can't move while it is open. It closes when he is caught, when he wins, or when a film about her begins.
    /// </summary>
    SceneObject Screen<T>(T? panel = null, Color? shade = null)
        where T : LevelBasedUI, new()
    {
        var screen = group.Shade(group.Name + " screen", color: shade);
        screen.Add(panel ?? new T());
        screen.Add<GivesWayToFilms>();
        screen.Add<HoldsTeacher>();
        var hint = screen.Area("Hint", 0, -494, 560, 54);
        Screens.GameplayHud.HintStrip(hint);
        hint.Add<KeepsTheHint>();
        return screen;
    }

    SceneObject Screen(Color? shade = null) => Screen<LevelBasedUI>(shade: shade);

    /// <summary>The casing of a device, with a button on its corner to close it, and one below that for a hint.</summary>
    static SceneObject Casing(SceneObject screen, Tone tone, float width, float height, float y = 10, float corner = 60, Call? close = null)
    {
        var casing = screen.Area("Casing", 0, y, width, height);
        casing.Add(
            new Tile
            {
                Tone = tone,
                Corner = corner,
                Lip = 20,
            }
        );
        casing.Add(new Pops { FromBelow = 90 });
        // The buttons are on the left, because the small picture of her is in the right-hand corner.
        var left = -width / 2 - 4;
        casing.Sign("Close", "cross", Tone.Tomato, left, height / 2 - 14, 88, Key.Escape, close ?? Call.Switch(screen, false));
        var hint = screen.Child("Hint")!.Get<KeepsTheHint>()!;
        casing.Sign("Ask for a hint", "bulb", Tone.Mint, left - 40, height / 2 - 130, 88, Key.H, Call.To(hint, h => h.AskForAnother()));
        return casing;
    }

    /// <summary>A key labelled with its own letter, so it needs no separate key hint. It reacts at once, for quick fingers.</summary>
    static Button Keycap(SceneObject parent, char letter, Tone tone, float x, float y, float size, params Call[] pressed)
    {
        var key = parent.Press(letter.ToString(), tone, x, y, size, size, Key.None, pressed);
        key.Key = char.IsDigit(letter) ? Key.D0 + (letter - '0') : Key.A + (letter - 'A');
        key.ClicksAtOnce = true;
        key.Get<Tile>()!.Rim = 0;
        key.Object.Text(letter.ToString(), size * 0.56f, 0, 2, size, size);
        return key;
    }

    /// <summary>A pane of glass, sunk a little into its casing.</summary>
    static SceneObject Pane(SceneObject parent, string name, float x, float y, float width, float height, Color above, Color below)
    {
        var pane = parent.Area(name, x, y, width, height);
        pane.Add(new Pane { Above = above, Below = below });
        return pane;
    }

    static SceneObject Page(SceneObject pane, string name, bool isShown = false)
    {
        var page = pane.Whole(name);
        page.Active = isShown;
        return page;
    }

    static void Advice(SceneObject parent, string text, float y, float width = 900) =>
        parent.Strip("Advice", 0, y, width, 76).Text(text, 36, 0, 0, width - 90, 66);
}
