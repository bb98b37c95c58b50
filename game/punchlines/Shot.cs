/// <summary>How much of a body a view shows.</summary>
public enum Framing
{
    /// No body at all, only things.
    Things,
    Face,

    /// Head and chest.
    Close,

    /// From head to foot.
    Wide,
}

/// <summary>What a view must show, and the side from which it should be seen.
/// The camera finds out for itself where it can stand.</summary>
public class Shot
{
    public Framing framing = Framing.Close;
    public List<Role> things = [];

    /// <summary>Degrees round the body, or round the first thing: 0 looks it in the face, 90 at its right side.</summary>
    public float from = 25;

    /// <summary>True if the mirrored view is just as good, for example if two people stand face to face.</summary>
    public bool fromEitherSide;

    /// <summary>Degrees from above; below 0 the camera looks up.</summary>
    public float above = 8;

    /// <summary>Above 1, the camera leaves more room around what it shows.</summary>
    public float room = 1;

    /// <summary>The share of the picture's width that stays free for a card.</summary>
    public float clearOnTheLeft;

    /// <summary>If true, the camera moves along with what it shows, instead of only turning to follow it.</summary>
    public bool travels;
}
