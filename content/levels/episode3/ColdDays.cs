using Content.Gags;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;

namespace Content.Levels;

/// <summary>What the levels of the cold days share: nearly each begins with a noise that calls her away.</summary>
static class ColdDays
{
    /// <summary>Each time it is switched on, these begin anew: a lure that he was too slow for can be tried again.</summary>
    /// <param name="until">From then on it does nothing, so that no noise calls her away from the prank.</param>
    public static SceneObject EachTime(Deed until, params SceneObject[] things)
    {
        var relay = new SceneObject("Each time").Hidden();
        Call[] anew = [.. things.SelectMany(thing => new[] { Call.Switch(thing.Hidden(), false), Call.Switch(thing, true) })];
        relay.Add(new EventPatcher { eventsToDispatchOnEnable = new([.. anew, Call.Switch(relay, false)]) });
        until.Hides(Group("While it is of use", default, relay));
        return relay;
    }

    /// <summary>A thing whose throw switches these on.</summary>
    public static SceneObject Noisy(ItemName item, Spot on, params SceneObject[] heard) =>
        Item<ActionOnObjectThrow>(
            item,
            on,
            thing =>
            {
                thing.defaultEulerAngle = default;
                thing.objectsToEnableOnThrow = [.. heard];
                thing.objectsEnableTimeOnThrow = [.. heard.Select(_ => 0.5f)];
            }
        );

    /// <summary>One word, three times as wide as high, with nothing behind it.</summary>
    public static Material Lettered(string word, Color ink) =>
        new(word)
        {
            Picture = new(word, 384, 128, canvas => Puzzles.Strokes.Write(canvas, word, 84, ink, 192, 64)),
            Kind = SurfaceKind.CutOut,
        };

    public static SceneObject Heard(string sound) =>
        new SceneObject(sound).Add(new AudioSource { Clip = Line(sound), PlaysOnWake = true }).Object;

    /// <summary>Unseen and wide enough to find her, wherever a film has put her.</summary>
    public static SceneObject AroundHer(Spot at, Component ends) => Volume("Around her", at, new(3, 2, 3)).Hidden().Add(ends).Object;
}
