/*
 * Defines the power-ups and builds them as objects for the scene. A PowerUp holds the fixed facts,
 * and its At method makes a fresh pickable item from them, with a shine and a trigger. InHouse
 * does this for the whole list, at the spots where they wait.
 */
using Content.Gags;
using Whiskrun;

namespace Content.CatMode;

/// <summary>The four power-ups: where each is found in the house, and what it promises the player.</summary>
static class PowerUps
{
    public sealed record PowerUp(AbilityType Kind, string Says, Mesh Look, Spot Waits, string Promise)
    {
        /// <summary>
        /// Set once, when the record is constructed. A copy made with a changed Look would keep the
        /// old picture.
        /// </summary>
        public Picture Picture { get; } = ModelPicture.Of($"power-up {Says}", () => Prop(Look), size: 384);

        public SceneObject At(Spot at)
        {
            var thing = new CatItem(ItemsEnums.Gift, Kind.ToString(), Look, (0.28, 0.28), "splat").At(at);
            // The lines below rely on CatItem bringing a PickableItem; without one they would fail
            // on null.
            var item = thing.Get<PickableItem>()!;
            thing.Tag = InCatGame.PowerUpTag;
            item.isAbility = item.body.IsFixed = true;
            item.position = new(0, -0.045f, 0.03f);
            item.carriedSize = 0.32f;
            var shine = Group("Shine", (0, 0.15, 0), School.Effects.Fountain(thing, "FFE07A", speed: 1.5f, size: 0.02f).Shown());
            // The trigger is given both the item's visible object and the shine, which is put
            // under the thing in the same step.
            thing.Add(
                new PowerupTrigger
                {
                    abilityType = Kind,
                    Mesh = item.parentRenderer.Object,
                    ShinyVFX = shine.Under(thing),
                }
            );
            return thing;
        }
    }

    public static readonly PowerUp Balloon =
            new(
                AbilityType.Balloon,
                "Water balloon",
                School.Looks.Balloon,
                On(5.45, 0.58, 16.55),
                "It is her bath day. She just doesn't know yet."
            ),
        Cake =
            new(
                AbilityType.Cake,
                "Cream cake",
                Art.Mesh(CatLooks.Cake),
                On(4.9, 0.55, 17.55),
                "Goes with every face. Comes with a cherry."
            ),
        Burger =
            new(
                AbilityType.FireBurger,
                "Fire burger",
                Art.Mesh(CatLooks.FireBurger),
                On(15.62, 0.26, 23.6),
                "She never says no to a snack. Stand well back."
            ),
        Iron =
            new(AbilityType.Iron, "Flat iron", Art.Mesh(CatLooks.FlatIron), On(9.7, 0.78, 22.9), "Smooths out any wrinkle. Mind her toes.");

    /// <summary>
    /// Must stay below the four fields: static fields are set in the order they are written, so
    /// higher up this list would hold nulls and InHouse would fail.
    /// </summary>
    public static readonly PowerUp[] All = [Balloon, Cake, Burger, Iron];

    public static SceneObject InHouse(SceneObject parent) =>
        Group("Power-ups", default, [.. All.Select(each => each.At(each.Waits))]).Under(parent);
}
