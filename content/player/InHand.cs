using Gloomhall_5;

namespace Content.Player;

/// <summary>
/// Shows everything that can be carried, as the player sees it in his hands,
/// to check that the hands close around it and that it can be recognised.
/// </summary>
/// <remarks>There are more than seventy, so draw it large: view InHand --play 0.5 --size 5120x3240.</remarks>
static class InHand
{
    [Scene("InHand")]
    static IEnumerable<SceneObject> Scene()
    {
        const int Across = 8;
        var things = Items.Things.InHands().Where(static thing => thing.grip != null).ToList();
        var down = (things.Count + Across - 1) / Across;
        for (var i = 0; i < things.Count; i++)
        {
            var eye = new SceneObject(things[i].name)
            {
                Tag = "MainCamera",
                LocalPosition = new(i * 40, 1.05f, 0),
                LocalRotation = Turn.Of(4, 20),
            };
            eye.Add(
                new Camera
                {
                    FieldOfView = 62,
                    Near = 0.04f,
                    Far = 5,
                    Viewport = new(i % Across / (float)Across, i / Across / (float)down, 1f / Across, 1f / down),
                }
            );
            var arms = Copy($"People/Arms{i % 2}").Under(eye);
            var grip = things[i].grip!.Value;
            arms.Get<Animator>()!.Rules = AnimatorRules.Of(People.Cast.Moves.Clip($"own_{grip}".ToLowerInvariant()));
            // Each hand gets an empty part, because its position is only kept up to date while something is attached to it.
            arms.Child("LeftHand")!.Part("Palm");
            arms.Child("RightHand")!.Part("Palm");
            eye.Part("Grip").With(Players.GripOf(arms, grip)).With(Copy($"PlayerHandItems/{things[i].itemName}"));
            yield return eye;
        }
    }
}
