/// <summary>The player's hand: a click on the teacher hits her or throws the chosen prop at her,
/// and a flick from the side slaps her.</summary>
public class DragAndTouch : Component
{
    [Required]
    public TeaserModeUIController mUIController = null!;

    [Required]
    public TeaserAnimationController teaserAnimationController = null!;

    readonly Flick flick = new();

    public static bool IsPointerOverUI => Input.PointerPressed && WidgetLayer.UnderPointer != null;

    /// <summary>Returns what the pointer is on: a part of her, or the air beside her, where a slap begins.</summary>
    public static RayHit? UnderPointer()
    {
        if (Camera.Main is not { } camera)
            return null;
        var (from, direction) = camera.RayThrough(Input.Pointer);
        return Physics.Ray(from, direction, triggers: true);
    }

    protected override void OnFrame()
    {
        if (Time.Scale == 0 || IsPointerOverUI)
            return;
        if (Input.PointerPressed || Input.WasPressed(Key.Space) || Input.WasPressed(Key.Enter))
            teaserAnimationController.EndEncore();
        if (Input.PointerPressed && !TeaserModeUIController.isItemApplying && UnderPointer() is { } hit)
            Press(hit);

        // During the lesson, TeaserModeTutorial takes care of the slaps.
        if (flick.Follow() is { } slap && !mUIController.IsAnyObjectEnabled && !mUIController.Tutorial_.Active)
        {
            TeaserModeUIController.timeForCheckNoInput = 0;
            teaserAnimationController.PlaySlap(slap, TeaserModeHealth.bodyHitDamage);
        }
    }

    void Press(RayHit hit)
    {
        var zone = hit.Object.Tag;
        if (zone is not (Constant.TAG.FACE or Constant.TAG.BODY or Constant.TAG.LEFTLEG or Constant.TAG.RIGHTLEG))
        {
            flick.Arm(zone);
            return;
        }

        TeaserModeUIController.timeForCheckNoInput = 0;
        if (mUIController.enabledObject?.Get<PropGenericReaction>() is not { } prop)
        {
            teaserAnimationController.PlayRelatedAnimations(zone, TeaserAnimationController.BareHand);
            return;
        }
        TeaserModeUIController.isItemApplying = true;
        prop.ApplyObject(hit);
        if (zone is Constant.TAG.FACE or Constant.TAG.BODY)
            mUIController.Later(nameof(mUIController.RemovePlacedObject), prop.DestroyTimeFor(zone));
    }
}
