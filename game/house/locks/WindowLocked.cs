namespace Gloomhall_5;

/// <summary>Boards over a window. With the right tool the nails come out, the boards drop, and the window can be used again.</summary>
public class WindowLocked : ItemPlacer
{
    public PlankManager? plankManager;

    /// <summary>Pairs of boards; each board's first two children are its nails.</summary>
    public SceneObject?[] WindowPlanks = [];

    public SceneObject? frontPlank,
        backPlank;

    public override void ApplyItem(ItemCollection item, PlacementPoint? point, bool useOnInteraction)
    {
        Get<BoxCollider>()?.Enabled = false;
        foreach (var pair in WindowPlanks)
        {
            if (pair is not { ChildCount: > 1 })
                continue;
            // All boards come off together, and a falling one mustn't block the player's way to the window.
            pair.Get<BoxCollider>()?.Enabled = false;
            frontPlank = pair.Child(0);
            backPlank = pair.Child(1);
            foreach (var nail in Nails(frontPlank).Concat(Nails(backPlank)))
                Tween.Move(nail, nail.LocalPosition with { Z = 0 }, new() { Time = 1.5f, Local = true });
        }
        Run(Drop());
        Later(nameof(DisableNails), 1.5f);
        plankManager?.Get<BoxCollider>()?.Enabled = true;
    }

    public void DisableNails()
    {
        foreach (var nail in Nails(frontPlank).Concat(Nails(backPlank)))
            nail.Active = false;
    }

    static IEnumerable<SceneObject> Nails(SceneObject? board) => board?.Children.Take(2) ?? [];

    /// <summary>Drops all pairs together. This object is one of them, so the routine ends when they are switched off.</summary>
    IEnumerator<Wait> Drop()
    {
        yield return Wait.Seconds(0.5f);
        foreach (var board in WindowPlanks.SelectMany(pair => pair?.Children.Take(2) ?? []))
            if (board.Get<Body>() == null)
                board.Add<Body>();
        yield return Wait.Seconds(2);
        WindowPlanks.Switch(false);
    }
}
