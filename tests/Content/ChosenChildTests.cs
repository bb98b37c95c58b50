using System.Collections;

namespace Tests;

public class ChosenChildTests
{
    /// Templates that exist once for each child. Whatever copies them chooses the right one.
    static readonly string[] ofOneChild =
    [
        "School/HeldJory",
        "Player/Player0",
        "Player/PlayerForEvents0",
        "People/Jory",
        "People/Arms0",
        "People/Foot0",
        "Networked/Thief",
    ];

    /// If a page, film or sound has only the boy, a player who chose the girl sees or hears the wrong child.
    [Fact]
    public void Nothing_shows_or_voices_the_boy_to_a_player_who_chose_the_girl()
    {
        var slips = new List<string>();
        Launch.Begin();
        PreferenceManager.CurrentCharacterIndex = 1;
        foreach (var path in Resources.Templates.Except(ofOneChild))
            Look($"template {path}", [Resources.Get<SceneObject>(path)!]);
        foreach (var scene in Scenes.Names.Except(["NetworkTest"]).ToList())
            Look($"scene {scene}", Scenes.Build(scene));
        Session.End();
        Assert.True(slips.Count == 0, string.Join('\n', slips));

        void Look(string where, IReadOnlyList<SceneObject> roots)
        {
            var names = new HashSet<string>();
            var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
            foreach (var thing in roots.SelectMany(root => root.AllInChildren<Component>(activeOnly: false)))
            {
                names.Add(thing.Name);
                Collect(thing, names, seen);
            }
            // A picture's name ends with the angle at which the child stands. Jory and Welna turn to opposite sides,
            // so their names match only without the minus signs.
            var known = names.Select(name => name.Replace("-", "").ToLowerInvariant()).ToHashSet();
            foreach (var name in known.Where(name => name.Contains("jory") && !name.Contains("welna")))
                if (!known.Contains(name.Replace("jory", "welna")))
                    slips.Add($"{where}: {name}");
        }
    }

    static void Collect(object held, HashSet<string> names, HashSet<object> seen)
    {
        foreach (var field in CopyPlan.Of(held.GetType()).Fields)
            Take(field.GetValue(held));

        void Take(object? value)
        {
            switch (value)
            {
                case null or ValueType or Delegate or SceneObject or Component:
                    break;
                case string text:
                    names.Add(text);
                    break;
                case Asset asset:
                    names.Add(asset.Name);
                    break;
                case IEnumerable list:
                    foreach (var each in list)
                        Take(each);
                    break;
                default:
                    if (seen.Add(value))
                        Collect(value, names, seen);
                    break;
            }
        }
    }
}
