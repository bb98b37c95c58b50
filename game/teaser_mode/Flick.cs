/// <summary>A drag towards the teacher that begins in the air beside her. What counts is how far it goes, not how fast.</summary>
public sealed class Flick
{
    /// <summary>How far a flick must go to count as a slap, in the units of <see cref="Pull"/>.</summary>
    public const float swipeCheckForSlap = 2;

    /// <summary>The direction of the flick that has begun: 1 for right, -1 for left, 0 for none.</summary>
    int armed;

    float pulled;

    /// <summary>
    /// How far the pointer has moved to the right since it was pressed, in 64ths of the window's width. Must be called once per step.
    /// </summary>
    /// <remarks>Movement before the press doesn't count.</remarks>
    public float Pull()
    {
        var isHeld = !Input.PointerPressed && (Input.IsPointerDown || Input.PointerReleased);
        return pulled = isHeld ? pulled + Input.PointerMove.X * 64 / Screen.Width : 0;
    }

    public void Arm(string zone) =>
        armed = zone switch
        {
            Constant.TAG.LEFTSLAP => 1,
            Constant.TAG.RIGHTSLAP => -1,
            _ => 0,
        };

    /// <summary>Returns the slap that lands in this step, or null.</summary>
    public TeaserModeAnimations? Follow()
    {
        var way = armed;
        var lands = Pull() * way > swipeCheckForSlap;
        if (lands || !Input.IsPointerDown)
            armed = 0;
        return !lands ? null
            : way > 0 ? TeaserModeAnimations.SlapFromLeft
            : TeaserModeAnimations.SlapFromRight;
    }
}
