using Gloomhall_5;

namespace Content.Screens;

/// <summary>The thing that the instruction asks for twinkles once the player is near, so that he doesn't walk past it.</summary>
sealed class Twinkle : Component
{
    const float SeenFrom = 7,
        TooNear = 0.6f,
        Before = 0.15f;

    [Required]
    public SceneObject Glints = null!;

    protected override void OnFrame()
    {
        // While a film has the screen his own picture is dark.
        if (Camera.Main is not { Far: > 1 } eye || Nearest(eye.Position) is not { } place)
        {
            Glints.Active = false;
            return;
        }
        Glints.Position = place + Vector3.Normalize(eye.Position - place) * Before;
        Glints.Active = true;
    }

    static Vector3? Nearest(Vector3 eye)
    {
        if (GameManager.Instance?.levelSpawner?.currentLevelObject.IfExists()?.Get<LevelSteps>() is not { } steps)
            return null;
        Vector3? nearest = null;
        var least = SeenFrom;
        foreach (var wanted in steps.Wanted)
        {
            if (!wanted.IsWaiting)
                continue;
            var middle = wanted.thing!.Get<Collider>()?.WorldBounds.Center ?? wanted.thing.Position;
            var away = Vector3.Distance(middle, eye);
            if (away <= TooNear || away >= least)
                continue;
            least = away;
            nearest = middle;
        }
        return nearest;
    }
}
