using Content.Gags;
using Whiskrun;

namespace Content.CatMode;

/// <summary>Shorthand for building the cat game, apart from its punchlines.</summary>
static class CatWords
{
    /// <summary>The layer of everything the cat can aim at.</summary>
    public static int Things => Layers.Number(Constant.LAYER.INTERACTABLE);

    /// <summary>Adds a box to bump into and to stand on.</summary>
    public static SceneObject Solid(this SceneObject thing, double width, double height, double depth)
    {
        HouseParts.Site.Block(thing, new(width, height, depth));
        return thing;
    }

    public static SceneObject Volume(this SceneObject parent, string name, Spot at, double width, double height, double depth) =>
        School.Words.Zone(parent.Part(name, at), new Vector3((float)width, (float)height, (float)depth));

    /// <summary>An area in which a button appears on the screen.</summary>
    public static TouchZone Place(this SceneObject parent, string says, Spot at, double width, double depth, Call used) =>
        parent.Volume(says, at, width, 1.5, depth).Add(new TouchZone { says = says, used = new(used) });

    /// <summary>Puts a hidden arrow over a thing, for hints to reveal.</summary>
    public static SceneObject Hinted(this SceneObject thing, double above)
    {
        var arrow = School.Effects.Arrow(90, "Hint arrow").Under(thing);
        arrow.LocalPosition = new(0, (float)above, 0);
        arrow.Active = false;
        arrow.Add(new HangsClear { arrow = arrow.Child("Picture") });
        thing.Add(new HintMark { arrow = arrow });
        return thing;
    }
}
