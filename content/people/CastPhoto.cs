namespace Content.People;

/// <summary>Everybody together in her living room, to check their looks in the light of the house.</summary>
static class CastPhoto
{
    [Scene("CastPhoto")]
    static IEnumerable<SceneObject> Photo() =>
        [
            Copy("House"),
            Shown("Vorla", "yell", 2.6f, 19.1f, 160),
            Shown("Jory", "child_laugh", 1.3f, 17.6f, 150),
            Shown("Welna", "child_cheer", 4.2f, 17.9f, 200),
            Shown("Pudrick", "pudrick_alert", 4.9f, 19.6f, 215),
            Shown("Cat", "cat_idle", 3.5f, 17.3f, 190),
            Shown("Dog", "dog_idle", 2.2f, 17.2f, 130),
        ];

    /// <summary>Dame Vorla in all the places of her day at once, to check that she sits on her seats and reaches the stove.</summary>
    [Scene("HerDay")]
    static IEnumerable<SceneObject> HerDay()
    {
        yield return Copy("House");
        foreach (var name in Enum.GetNames<TaskName>())
        {
            if (!Resources.Has("Tasks/" + name) || Resources.Get<SceneObject>("Tasks/" + name) is not { } place)
                continue;
            var she = Copy("People/Vorla");
            she.Position = place.Position;
            she.Rotation = place.Rotation;
            she.Get<Animator>()!.Set("State", (int)place.Get<Task>()!.animationOnReachNavigationPoint);
            yield return she;
        }
    }

    static SceneObject Shown(string who, string clip, float x, float z, float yaw)
    {
        var shown = Copy("People/" + who);
        shown.Position = new(x, 0, z);
        shown.Rotation = Turn.Yaw(yaw);
        shown.Get<Animator>()!.Rules = AnimatorRules.Of(Cast.Moves.Clip(clip));
        return shown;
    }
}
