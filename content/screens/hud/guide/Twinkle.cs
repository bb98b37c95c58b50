using static InLevel;

namespace Content.Screens;

/// <summary>Makes the thing that the instruction asks for twinkle once the player is near, so that he doesn't walk past it.</summary>
sealed class Twinkle : Component
{
    const float SeenFrom = 7,
        TooNear = 0.8f,
        Before = 0.15f,
        MostBefore = 0.5f;

    [Required]
    public SceneObject Glints = null!;

    protected override void OnFrame()
    {
        // During a film, `Far` is 1 for the player's own camera, so that it shows nothing.
        if (Camera.Main is not { Far: > 1 } eye || Nearest(eye.Position) is not { } thing || IsAimedAt(thing))
        {
            Glints.Active = false;
            return;
        }
        // The glints are in front of a large thing, because they couldn't be seen inside it.
        var reach = thing.Get<Collider>() is { IsTrigger: false } solid ? solid.WorldBounds.Size.Length() / 2 : 0;
        var middle = WantedThing.MiddleOf(thing);
        var towardsHim = Vector3.Normalize(eye.Position - middle);
        Glints.Position = middle + towardsHim * Math.Clamp(reach, Before, MostBefore);
        // A thing on the other side of a wall must not shine through it.
        Glints.Active = Room.At(middle + towardsHim * MostBefore) == Room.At(middle);
    }

    static SceneObject? Nearest(Vector3 eye)
    {
        if (Hub.levelSpawner.currentLevelObject.IfExists()?.Get<LevelSteps>() is not { } steps)
            return null;
        SceneObject? nearest = null;
        var least = SeenFrom;
        foreach (var wanted in steps.Wanted)
        {
            if (!wanted.IsWaiting)
                continue;
            var away = Vector3.Distance(WantedThing.MiddleOf(wanted.thing!), eye);
            if (away <= TooNear || away >= least)
                continue;
            least = away;
            nearest = wanted.thing;
        }
        return nearest;
    }

    /// <summary>True while he is aiming at the thing. It doesn't twinkle then, so that he can see what he is taking.</summary>
    static bool IsAimedAt(SceneObject thing) => Hub.playerController!.interactionWithView.objectUnderView == thing;
}
