using badStundent;
using static Content.Levels.LevelWords;

namespace Content.School;

/// <summary>Hangs an arrow over a device or the chest while the child is carrying the item that belongs in it.
/// He can use the device as soon as he is beside it, on whichever side.
/// After a hint, and in the first lessons, a mark at the edge of the screen points there while the arrow is out of view.</summary>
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
                Arrow = TurnsHimRound.Marks(Effects.Arrow(120)).Under(thing.Object.Part("Above", new(0, height, 0))).Hidden(),
            }
        );

    protected override void OnFrame()
    {
        Arrow.Active =
            InSchool.Thrower.currentPickable == Wanted
            && Get<Offering>()!.CanOffer
            && !InSchool.IsFilming
            && !InSchool.ThisLevel.IsVictimComing;
        Arrow.Get<OffscreenMarker>()!.IsHidden = !badStundent.HintManager.instance!.LeadsOn;
        if (!Arrow.Active)
            return;
        badStundent.HintManager.instance.placeArrow = Arrow;
        ObjectPicker.instance!.LiesAround(Get<Offering>()!);
    }
}
