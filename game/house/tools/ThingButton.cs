using Gloomhall_5;

/// <summary>A thing's own button, in the place of the use button. It is not seen in films, nor while the player looks at something to take or to use his item on.</summary>
public class ThingButton : Component
{
    static ThingButton? offered;

    /// <summary>E presses such a button now, so the use button has to give way.</summary>
    public static bool HasTheKey => offered is { IsRunning: true };

    protected override void OnFrame()
    {
        var eyes = GameManager.Instance?.playerController?.interactionWithView;
        var isOffered =
            Camera.Main is not { Far: <= 1 }
            && eyes?.playerController is not { IsDown: true }
            && eyes is not ({ IsPlacerMatched: true } or { interactableItem: ItemCollection });
        InParents<Canvas>()!.Enabled = isOffered;
        if (isOffered)
            offered = this;
        else if (offered == this)
            offered = null;
    }
}
