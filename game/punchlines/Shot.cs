/// <summary>How much of a body a view shows.</summary>
public enum Framing
{
    /// No body at all, only objects.
    Things,
    Face,

    /// Head and chest.
    Close,

    /// From head to foot.
    Wide,
}

/// <summary>What a view must show, and from which side.
/// The camera works out for itself where it can stand.</summary>
public class Shot
{
    public Framing framing = Framing.Close;
    public List<Role> things = [];

    /// <summary>The angle around the body, or around the first object, in degrees: 0 shows its front, 90 its right side.</summary>
    public float from = 25;

    /// <summary>True if the mirrored view is just as good, for example if two characters stand face to face.</summary>
    public bool fromEitherSide;

    /// <summary>How far the camera looks down, in degrees; below 0 it looks up.</summary>
    public float above = 8;

    /// <summary>Values above 1 leave more room around what the camera shows.</summary>
    public float room = 1;

    /// <summary>The fraction of the screen's width that stays free on the left, for a card with text.</summary>
    public float clearOnTheLeft;

    /// <summary>If true, the camera moves along with what it shows, instead of only turning to follow it.</summary>
    public bool travels;
}
