using badStundent;

namespace Content.School;

/// <summary>Hangs an arrow over a device or the chest while the child is carrying the item that belongs in it.</summary>
sealed class WantsWhatHeHolds : Component
{
    public PickableTypes Wanted;

    [Required]
    public SceneObject Arrow = null!;

    public static void Mark(Offering thing, PickableTypes wanted, float height) =>
        thing.Object.Add(
            new WantsWhatHeHolds
            {
                Wanted = wanted,
                Arrow = Effects.Arrow(120).Under(thing.Object.Part("Above", new(0, height, 0))).Hidden(),
            }
        );

    protected override void OnFrame() =>
        Arrow.Active = InSchool.Thrower.currentPickable == Wanted && Get<Offering>()!.CanOffer && !InSchool.IsFilming;
}
