using Content.Gags;
using Gloomhall_5;

namespace Content.Levels;

/// Noises, lures that can be tried again, and remarks.
static partial class LevelWords
{
    /// <summary>Each time the returned object is switched on, restarts these things, so that he can try a lure again.</summary>
    /// <param name="until">Once this is done, the lure does nothing, so that no noise calls her away from the prank.</param>
    public static SceneObject EachTime(Deed until, params SceneObject[] things)
    {
        var relay = new SceneObject("Each time").Hidden();
        Call[] anew = [.. things.SelectMany(thing => new[] { Call.Switch(thing.Hidden(), false), Call.Switch(thing, true) })];
        relay.Add(new EventPatcher { eventsToDispatchOnEnable = new([.. anew, Call.Switch(relay, false)]) });
        until.Hides(Group("While it is of use", default, relay));
        return relay;
    }

    /// <summary>An item that switches the `heard` objects on when it is thrown.</summary>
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

    /// <summary>A sound that plays each time it is switched on.</summary>
    public static SceneObject Heard(string sound) =>
        new SceneObject(sound).With(new AudioSource { Clip = Line(sound), PlaysOnWake = true });

    /// <summary>The sound comes from the thing and repeats for as long as the thing is there.</summary>
    public static SceneObject Loops(this SceneObject thing, string sound) =>
        thing.With(
            new AudioSource
            {
                Clip = Line(sound),
                Loop = true,
                PlaysOnWake = true,
                InSpace = true,
            }
        );

    /// <summary>A short message that appears each time it is switched on.</summary>
    public static SceneObject Remarks(string says, float seconds = 4.5f) =>
        new SceneObject(says).Hidden().With(new Remark { says = says, seconds = seconds });
}
