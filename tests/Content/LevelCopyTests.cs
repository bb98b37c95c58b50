/*
 * Compares the items that levels mark with isLevelObject to the items of the house, and describes
 * those that are heard by none or by several. WronglyHeard does this for both tests, with Takes to
 * compare the kinds and Touch to compare the places. One test runs it on the real levels, the
 * other on a small scene with known answers.
 */
using Gloomhall_5;

namespace Tests;

/// To change a thing in the house, a level puts a copy of it in the same place. Each copy must touch exactly one thing of its kind.
public class LevelCopyTests : Playing
{
    [Fact]
    public void Each_copy_in_a_level_touches_exactly_one_thing_of_the_house()
    {
        var house = Resources.Get<SceneObject>("House")!;
        var wrong = Resources
            .Templates.Where(p => p.StartsWith("Levels/"))
            .SelectMany(p => WronglyHeard(house, Resources.Get<SceneObject>(p)!));
        Assert.Equal("", string.Join('\n', wrong));
    }

    /// <summary>
    /// The boxes are 0.4 wide, so the bowls cover -0.2 to 0.2 and 0.3 to 0.7. A copy at 0.25 covers
    /// 0.05 to 0.45 and meets both, one at 0 meets only the first, and one at 2 meets neither.
    /// </summary>
    [Theory]
    [InlineData(0, "")]
    [InlineData(0.25f, "copy is heard by bowl at 0 and bowl at 0.5")]
    [InlineData(2, "copy is heard by nobody")]
    public void A_copy_between_two_things_is_reported(float at, string problem)
    {
        SceneObject house = new("house"),
            level = new("level");
        foreach (var x in new[] { 0, 0.5f })
            Put(house, $"bowl at {x}", x, new ItemPlacer());
        Put(level, "copy", at, new ItemPlacer { isLevelObject = true });
        Assert.Equal(problem, string.Join('\n', WronglyHeard(house, level)));

        static void Put(SceneObject under, string name, float x, ItemPlacer target)
        {
            var thing = new SceneObject(name) { LocalPosition = new(x, 0, 0) };
            thing.SetParent(under);
            thing.Add(new BoxCollider { Size = new(0.4f) });
            thing.Add(target);
        }
    }

    static IEnumerable<string> WronglyHeard(SceneObject house, SceneObject level)
    {
        var things = house.AllInChildren<InteractableItem>();
        foreach (var copy in level.AllInChildren<InteractableItem>().Where(i => i.isLevelObject))
        {
            // Things are counted by name, so two of the same name count as one.
            var heard = things.Where(t => Takes(t, copy) && Touch(t, copy)).Select(t => t.Name).Distinct().ToList();
            if (heard.Count != 1)
                yield return $"{copy.Name} is heard by {(heard.Count == 0 ? "nobody" : string.Join(" and ", heard))}";
        }
    }

    /// <summary>
    /// A thing whose type has no case of its own hears only an ItemCollection with the same
    /// itemName.
    /// </summary>
    static bool Takes(InteractableItem thing, InteractableItem copy) =>
        thing switch
        {
            ActionBasedItemPlacer => copy is ActionBasedItemPlacer,
            ItemPlacer => copy is ItemPlacer,
            EnvironmentInteractable => copy is EnvironmentInteractable,
            _ => copy is ItemCollection && thing.itemName == copy.itemName,
        };

    /// <summary>
    /// One touching pair of colliders is enough. Bounds are compared, not exact shapes, and an item
    /// without colliders touches nothing.
    /// </summary>
    static bool Touch(InteractableItem thing, InteractableItem copy) =>
        thing.Object.All<Collider>().Any(a => copy.Object.All<Collider>().Any(b => a.WorldBounds.Touches(b.WorldBounds)));
}
