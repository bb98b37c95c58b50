/// <summary>A quick pull of the pressed pointer towards her, begun in the air on one side.</summary>
public sealed class Flick
{
    /// <summary>In the units of <see cref="Axis"/>.</summary>
    public const float swipeCheckForSlap = 2;

    /// <summary>1 for a flick to the right, -1 to the left, 0 for none.</summary>
    int armed;

    /// <summary>How far the pressed pointer went to the right in this step; 2 is 40 pixels of a window that is 1280 wide.</summary>
    /// <remarks>The way that it came before the press is no part of a flick.</remarks>
    public static float Axis =>
        Input.PointerPressed || !(Input.IsPointerDown || Input.PointerReleased) ? 0 : Input.PointerMove.X * 64 / Screen.Width;

    public void Arm(string zone) =>
        armed = zone switch
        {
            Constant.TAG.LEFTSLAP => 1,
            Constant.TAG.RIGHTSLAP => -1,
            _ => 0,
        };

    /// <summary>The slap that lands in this step.</summary>
    public TeaserModeAnimations? Follow()
    {
        var way = armed;
        var lands = Axis * way > swipeCheckForSlap;
        if (lands || !Input.IsPointerDown)
            armed = 0;
        return !lands ? null
            : way > 0 ? TeaserModeAnimations.SlapFromLeft
            : TeaserModeAnimations.SlapFromRight;
    }
}
