using Gloomhall_5;

/// <summary>A thing's own button, in the place of the use button. It is not seen in films, nor through a wall, nor while the player looks at something to take or to use his item on.</summary>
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
            && eyes is not ({ IsPlacerMatched: true } or { interactableItem: ItemCollection })
            && !IsBehindWall();
        InParents<Canvas>()!.Enabled = isOffered;
        if (isOffered)
            offered = this;
        else if (offered == this)
            offered = null;
    }

    /// <summary>He can be near to a thing in the next room, but not reach it.</summary>
    bool IsBehindWall()
    {
        if (Camera.Main is not { Position: var eye } || InParents<Interactable>() is not { Position: var thing })
            return false;
        return Room.At(eye) != Room.At(thing)
            && Physics.Ray(eye, thing - eye, Vector3.Distance(eye, thing), Layers.Mask(Constant.LAYER.ENVIRONMENT)) != null;
    }
}
