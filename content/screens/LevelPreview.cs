using Gloomhall_5;

namespace Content.Screens;

/// <summary>
/// Fills the objective page once the level is ready behind it:
/// its steps appear, and a photo of the scene of the prank develops.
/// </summary>
sealed class LevelPreview : Component
{
    const float Developing = 1.2f;

    public static readonly RenderPicture Photo = new(456, 342);

    /// <summary>The dark cover of a photo that hasn't developed yet.</summary>
    [Required]
    public FadeGroup Undeveloped = null!;

    [Required]
    public Label Caption = null!;

    public Label[] Steps = [];

    /// <summary>Pictures of the things that the prank needs, stuck on the photo.</summary>
    public Image[] Things = [];

    protected override void OnStart() => Run(Show());

    IEnumerator<Wait> Show()
    {
        while (GameManager.Instance?.levelSpawner is not { isLevelInstantiated: true })
            yield return Wait.NextFrame;
        var level = GameManager.Instance.levelSpawner.currentLevelObject!;
        foreach (var (line, step) in Steps.Zip(level.Instructions))
        {
            line.Text = step;
            line.Object.Parent!.Active = true;
        }
        foreach (
            var (sticker, item) in Things.Zip(
                level.footstepsTargetItems.Select(target => target.Get<ItemCollection>()).OfType<ItemCollection>()
            )
        )
        {
            sticker.Picture = InventoryList.instance!.GetItemImage(item.itemName)?.Sticker();
            sticker.Object.Active = sticker.Picture != null;
        }

        // The house needs a moment to apply the level's settings.
        yield return Wait.RealSeconds(0.2f);
        TakePhoto(level);
        for (var passed = 0f; passed < Developing + 0.1f; passed += 1f / Time.StepsPerSecond)
        {
            yield return Wait.NextFrame;
            Undeveloped.Alpha = Math.Clamp(1.1f - passed / Developing * 1.1f, 0, 1);
        }
    }

    void TakePhoto(LevelData level)
    {
        var named = level.InChildren<LevelPicture>();
        var target = level.footstepsTargetItems.FindLast(each => each.Get<ItemPlacer>() != null);
        var rigged = named == null ? Glimpse(level) : null;
        var (at, yaw) =
            named != null
                ? PlaceOf(named.Object)
                : rigged?.Place ?? PlaceOf(target ?? level.footstepsTargetItems.LastOrDefault() ?? level.NeighbourStartPosition);
        var isOfTarget = target != null && Vector3.Distance(target.Position, at) < 1.5f;
        Caption.Text = named?.caption ?? (isOfTarget ? target!.Get<ItemPlacer>()!.toolTipTex : "The scene of the crime");

        var camera = Viewfinder.Make(Object);
        camera.Get<Camera>()!.Target = Photo;
        camera.Get<Camera>()!.DrawsEvery = 3;
        camera.Get<Camera>()!.LayerMask = ~Layers.Mask(Constant.LAYER.PLAYERVISIBLELAYER, Constant.LAYER.PLAYERNOTVISIBLELAYER);
        camera.Object.Active = true;
        var place = new Role
        {
            at = at,
            yaw = yaw,
            radius = named?.radius ?? 0.7f,
        };
        camera.Show(
            new()
            {
                framing = Framing.Things,
                // If the photo were aimed at the place alone, it would show only the foot of a tall thing.
                things = rigged?.Thing is { } thing ? [place, thing] : [place],
                above = 16,
            },
            level.Object
        );
    }

    static (Vector3 At, float Yaw) PlaceOf(SceneObject thing) => (thing.Position, thing.Angles.Y);

    /// <summary>Finds the thing that will be rigged: the last one that the opening shot shows without the teacher.</summary>
    static ((Vector3 At, float Yaw) Place, SceneObject? Thing)? Glimpse(LevelData level)
    {
        var opening = level.InChildren<OpeningShot>();
        if (opening?.beats.OfType<CutBeat>().LastOrDefault(cut => cut.shot.framing == Framing.Things)?.shot.things is not [var seen, ..])
            return null;
        if (seen.IsPlace)
            return ((opening.Object.ToWorldPoint(seen.at), opening.Object.Angles.Y + seen.yaw), null);
        var thing = seen.Find(GameManager.Instance!.neighbor);
        return (PlaceOf(thing), thing);
    }
}
