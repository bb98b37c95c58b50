using Content.Gags;
using Gloomhall_5;

namespace Content.Levels;

/// <summary>
/// The vocabulary for levels in which he has to search: things that are in a different place each time, and places to look in.
/// </summary>
static class Searching
{
    /// <summary>Returns a hidden mark for each place. Switching on a mark moves the item to its place.</summary>
    public static SceneObject[] PlacesOf(SceneObject item, params Spot[] places) =>
        [
            .. places.Select(place =>
            {
                var mark = place.Put(new($"Place of {item.Name}")).Hidden();
                mark.Add(new Fetches { Thing = item });
                return mark;
            }),
        ];

    /// <summary>
    /// A deed that is done by looking at the thing and using it once. Until then, the thing hides whatever lies in the box around the spot.
    /// </summary>
    public static Deed<T> Searched<T>(string says, Spot at, Spot size)
        where T : EnvironmentInteractable, new()
    {
        var thing = at.Put(new(says) { Layer = Layers.Number(Constant.LAYER.INTERACTABLE) });
        var shape = thing.Add(new BoxCollider { Center = new(0, size.At.Y / 2, 0), Size = size.At });
        var usable = thing.Add(
            new T
            {
                toolTipTex = says,
                objectCollider = shape,
                isIterative = false,
            }
        );
        return Used(usable);
    }

    /// <summary>A deed that is done when the thing is first used.</summary>
    public static Deed<T> Used<T>(T usable)
        where T : InteractableItem
    {
        var deed = new Deed<T>(usable) { Guide = usable.Object };
        usable.objectsToEnable = [.. usable.objectsToEnable, deed.Done];
        usable.objectsEnableTime = [.. usable.objectsEnableTime, 0];
        return deed;
    }

    /// <summary>For a film: a prop that looks different for the boy and for the girl, depending on whom the player has chosen.</summary>
    public static SceneObject OfTheChild(Action<MeshBuilder> jorys, Action<MeshBuilder> welnas, Spot at = default)
    {
        SceneObject his = Prop(jorys).Hidden(),
            hers = Prop(welnas).Hidden();
        var both = Group(jorys.Method.Name, at, his, hers).Hidden();
        return both.With(new CinematicCharecterBased { boycinematic = his, Girlcinematic = hers });
    }

    /// <summary>Makes these calls when switched on.</summary>
    public static SceneObject Calling(string name, params Call[] calls) =>
        new SceneObject(name).With(new EnableDisableInvoke { onEnable = new(calls) });

    /// <summary>Removes things from the house, because the level brings its own.</summary>
    public static SceneObject Without(params string[] names) =>
        new SceneObject("Taken away").With(new FindAndDisable { objectsToDisableNames = [.. names] });
}
