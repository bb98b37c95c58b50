using badStundent;
using static Content.Levels.LevelWords;

namespace Content.School;

/// <summary>Hangs an arrow over a device or the chest while the child is carrying the item that belongs in it, and outlines it,
/// because whoever walks in front of it would seem to have the arrow.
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

    /// <summary>The models of the device. Some belong to the building, and only have the same name.</summary>
    List<Model> looks = [];

    protected override void OnStart() =>
        looks = World.FindAll<Model>().FindAll(model => model.Object.IsInside(Object) || model.Object.Name == Get<Offering>()!.says);

    protected override void OnFrame()
    {
        var wasShown = Arrow.Active;
        Arrow.Active =
            InSchool.Thrower.currentPickable == Wanted
            && Get<Offering>()!.CanOffer
            && !InSchool.IsFilming
            && !InSchool.ThisLevel.IsVictimComing
            // A second prank there would count for nothing, and the arrow would compete with the one of his next task.
            && !InSchool.ThisLevel.IsDoneWith(InSchool.Thrower.pickableItemNew!);
        if (Arrow.Active != wasShown)
            foreach (var model in looks)
                model.Highlight = Arrow.Active ? PickableItemNew.HintOutline : Color.Clear;
        Arrow.Get<OffscreenMarker>()!.IsHidden = !badStundent.HintManager.instance!.LeadsOn;
        if (!Arrow.Active)
            return;
        badStundent.HintManager.instance.placeArrow = Arrow;
        badStundent.HintManager.instance.Hang(Arrow, Arrow.Parent!.Position);
        ObjectPicker.instance!.LiesAround(Get<Offering>()!);
    }
}
