using Gloomhall_5;

namespace Content.Player;

/// <summary>Everything that fits into one hand, as the player sees it there: does the fist close around it, and does one know it?</summary>
/// <remarks>There are fifty of them, so draw it large: view InHand --play 0.5 --size 5120x2880.</remarks>
static class InHand
{
    [Scene("InHand")]
    static IEnumerable<SceneObject> Scene()
    {
        const int Across = 8;
        var things = Items
            .Things.InHands()
            .Where(static t =>
                Resources.Get<SceneObject>($"ItemsToSpawn/{t.itemName}")?.InChildren<ItemCollection>()
                    is { itemHoldingProperty: ItemHoldingType.SINGLE_HAND, isInventoryItem: true }
            )
            .ToList();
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
            arms.Get<Animator>()!.Rules = AnimatorRules.Of(People.Cast.Moves.Clip("own_hold"));
            // The hand is only followed while it carries something.
            new SceneObject("Palm").SetParent(arms.Child("RightHand"));
            var grip = eye.Part("Grip");
            grip.Add(new HandGrip { rightHand = arms.Child("RightHand") });
            var held = Copy($"PlayerHandItems/{things[i].itemName}").Under(grip);
            held.LocalAngles = things[i].preferredRotation;
            yield return eye;
        }
    }
}
