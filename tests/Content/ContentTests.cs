/*
 * Builds the registered templates and scenes and gathers what is wrong with them as lines of text,
 * so that one run reports many mistakes. The broad test hands each template, and each scene as it
 * is built, to an Inspector, which walks from the components through their fields into lists and
 * records and adds to a list of slips that all inspectors share. Paths that were asked for and not
 * found, and errors in the log, join the same list. The other tests check single agreements, such
 * as chapters against level templates. Each test calls Launch.Begin before it touches Resources or
 * Scenes.
 */
using System.Collections;
using System.Reflection;
using Gloomhall_5;

namespace Tests;

/// Looks through all authored content for mistakes that would only show in play.
public class ContentTests
{
    [Fact]
    public void All_scenes_and_templates_are_sound()
    {
        var slips = new List<string>();
        Launch.Begin();
        // Asking for a path is part of the check even if it yields something other than a
        // SceneObject, because building it can ask for further paths, which MissingPaths reports
        // afterwards. ToList takes a snapshot, so the loop doesn't depend on the collection
        // staying unchanged meanwhile.
        foreach (var path in Resources.Paths.ToList())
            if (Resources.Get<object>(path) is SceneObject template)
                new Inspector($"template {path}", [template], slips).Look();
            else if (Resources.Templates.Contains(path))
                slips.Add($"template {path} can't be built");
        // Reported are paths of at least two parts whose first part is in use: "People/Nobody"
        // counts as soon as any path begins with "People/", while a name without a slash is passed
        // over.
        slips.AddRange(MissingPaths());

        foreach (var scene in Scenes.Names.ToList())
        {
            Launch.Begin();
            // Has to be attached before Load, which is when the roots are handed over. The
            // inspection thus sees the scene as authored, before the step below lets its
            // components change anything.
            Scenes.Built += roots => new Inspector($"scene {scene}", roots, slips).Look();
            Scenes.Load(scene);
            GameLoop.Step();
            slips.AddRange(MissingPaths());
            slips.AddRange(Log.Lines.Where(l => l.StartsWith("error: ")).Select(l => $"scene {scene}: {l}"));
        }
        // Ended ahead of the assertion, which throws if there are slips. Distinct is needed
        // because the same missing path can turn up in more than one scene.
        Session.End();
        Assert.True(slips.Count == 0, string.Join('\n', slips.Distinct()));
    }

    [Fact]
    public void Each_level_template_belongs_to_a_record_and_each_record_has_its_templates()
    {
        Launch.Begin();
        // Flattens episodes, their levels and the names of each level into one set of paths, so a
        // name "X" stands for the template "Levels/X". Names used by several levels fall together.
        var recorded = Resources
            .Get<List<EpisodeMeta>>("Episodes")!
            .SelectMany(e => e.epLevels)
            .SelectMany(l => l.levelNames)
            .Select(name => "Levels/" + name)
            .ToHashSet();
        // The comparison goes both ways: first templates that no record names, which a player
        // could never reach through a chapter, then recorded paths that aren't registered, which
        // would fail when the level is opened.
        var slips = Resources
            .Templates.Where(path => path.StartsWith("Levels/") && !recorded.Contains(path))
            .Select(path => $"{path} is in no chapter of content/episodes/Chapters.cs")
            .Concat(recorded.Where(path => !Resources.Has(path)).Select(path => $"a chapter names {path}, which nothing builds"))
            .ToList();
        Assert.True(slips.Count == 0, string.Join('\n', slips));
    }

    [Theory]
    [InlineData(SceneNames.GamePlay_OptimizeEnv)]
    [InlineData(SceneNames.GamePlay_Halloween)]
    [InlineData(SceneNames.GamePlay_EventsBasedOptimizeEnv)]
    public void The_hub_of_a_house_has_everything_that_a_level_needs(SceneNames scene)
    {
        Launch.Begin();
        // Single throws unless exactly one root yields a GameManager, so a house with none or with
        // two fails here already. The scene is only built, not loaded or stepped: the references
        // must be there by authoring.
        var hub = Scenes.Build(scene.ToString()).Select(root => root.Get<GameManager>()).Single(found => found != null)!;
        Component?[] required =
        [
            hub.environmentManager,
            hub.environmentUtility,
            hub.levelSpawner,
            hub.levelFail,
            hub.doorLockManager,
            hub.windowLockManager,
            hub.chockeyLockManager,
            hub.playerParent,
            hub.inventoryManager,
            hub.neighbourController,
            hub.wayPointMovement,
            hub.alertComponent,
            hub.enemyAI,
            hub.secondaryCamera,
            hub.mhud,
            hub.assistant,
            hub.inventoryTrayCanvas,
        ];
        // Assert.All goes through the whole array and reports each null by its index, so the order
        // above is the key to reading a failure.
        Assert.All(required, Assert.NotNull);
    }

    /// <summary>She notices only the things on her list, and walks past all others without a word.</summary>
    [Fact]
    public void She_can_notice_everything_that_is_made_to_be_noticed()
    {
        Launch.Begin();
        var hers = Scenes.Build(nameof(SceneNames.GamePlay_OptimizeEnv)).SelectMany(root => root.All<EnemyAI>()).Single().itemsCanObserved;
        var made = Resources.Templates.ToList().SelectMany(path => Resources.Get<SceneObject>(path)!.AllInChildren<EnemyObserveableItem>());
        // Works in one direction: a name that some template carries must be on her list, but her
        // list may hold names that no template carries. Items of type NONE are exempt.
        Assert.Empty(made.Where(item => item.itemType != ItemType.NONE).Select(item => item.itemName).Distinct().Except(hers));
    }

    [Fact]
    public void A_name_can_be_given_only_once()
    {
        // Assert.Throws wants exactly InvalidOperationException, not a derived type. The refusal
        // has to come from Register itself, since nothing here asks for the template or the scene
        // to be built.
        Launch.Begin();
        Assert.Throws<InvalidOperationException>(() => Resources.Register("Screens//Gameplay", () => new SceneObject()));
        Assert.Throws<InvalidOperationException>(() => Scenes.Register("Elsewhere/SplashScene", () => []));
    }

    [Fact]
    public void A_match_has_the_house_without_a_level()
    {
        Launch.Begin();
        // Set after Begin and before Load, so that the scene already starts as a match.
        CentralVariables.GAME_TYPE = CentralVariables.gType.multi;
        SceneNames.GamePlay_OptimizeEnv.Load();
        // Several steps, so that a level spawned or an error logged shortly after loading is
        // caught too.
        for (var i = 0; i < 5; i++)
            GameLoop.Step();
        Assert.NotNull(World.Find<DoorLockManager>());
        Assert.Null(World.Find<LevelData>());
        Assert.DoesNotContain(Log.Lines, line => line.StartsWith("error: "));
        Session.End();
    }

    /// A missing path isn't a mistake while its folder has no content at all.
    static IEnumerable<string> MissingPaths() =>
        Resources
            .Missed.Where(missed => missed.Split('/') is [var folder, _, ..] && Resources.Paths.Any(p => p.StartsWith(folder + "/")))
            .Select(missed => $"there is nothing at the path \"{missed}\"");

    /// Reads the authored fields of all components, and follows them into lists and records.
    sealed class Inspector(string where, IReadOnlyList<SceneObject> roots, List<string> slips)
    {
        /// <summary>
        /// Holds the records already walked, which stops endless recursion when records refer to
        /// each other. Comparing by reference keeps two separate records with equal contents apart,
        /// so both are inspected. A record shared by several components is reported under the first
        /// one that leads to it.
        /// </summary>
        readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);

        public void Look()
        {
            // Inactive objects are included, since much of a scene may be switched on only during
            // play.
            foreach (var component in roots.SelectMany(r => r.AllInChildren<Component>(activeOnly: false)))
                Fields(component, component);
        }

        /// <summary>
        /// The owner is the component named in the message; held is the object whose fields are
        /// read. They are the same at first and part when Value descends into a record, which calls
        /// this method again with the same owner.
        /// </summary>
        void Fields(Component owner, object held)
        {
            if (held is Beat beat && Misnamed(beat) is { } slip)
                Slip(owner, slip);
            foreach (var field in CopyPlan.Of(held.GetType()).Fields)
            {
                var value = field.GetValue(held);
                // A field marked Beside must have at least as many entries as the list it goes
                // with: 2 beside 3 is a slip, 4 beside 3 is not. If the other list is null, its
                // length is 0 and nothing is demanded.
                if (
                    field.GetCustomAttribute<BesideAttribute>() is { } beside
                    && Length(value) < Length(held.GetType().GetField(beside.List)?.GetValue(held))
                )
                    Slip(owner, $"{field.Name} is shorter than {beside.List}");
                // Only null counts as not set; an empty string or an empty list passes.
                if (value == null && field.IsDefined(typeof(RequiredAttribute)))
                    Slip(owner, $"{field.Name} is not set");
                Value(owner, field.Name, value);
            }
        }

        void Value(Component owner, string name, object? value)
        {
            // The order of the cases matters. A string is also an IEnumerable and would be walked
            // letter by letter if it came later, and scene objects, components and events must be
            // caught before the default, which would read their fields as if they were plain
            // records.
            switch (value)
            {
                case null or string or Asset or Delegate or ValueType:
                    break;
                case SceneObject thing:
                    // A reference may point into the roots under inspection, to an object that
                    // Scenes keeps, or to one that Resources holds. Anything else belongs to some
                    // other tree. The object isn't followed further, because Look visits the
                    // components of the roots by itself.
                    if (!roots.Contains(thing.Root) && !Scenes.IsKept(thing) && !Resources.Holds(thing))
                        Slip(owner, $"{name} refers to {thing.Path}, which is not part of it");
                    break;
                case Component component:
                    // A component is judged by the object it sits on; its own fields aren't read
                    // from here.
                    Value(owner, name, component.Object);
                    break;
                case SceneEvent bound:
                    foreach (var call in bound.Calls)
                    {
                        // A call fails if its operation can't be found on its target. Target and
                        // argument are then checked like field values, since they too can point
                        // out of the scene; a null among them passes.
                        if (!call.Resolves)
                            Slip(owner, $"{name} calls {call.Operation} of {call.Target ?? "nothing"}, which doesn't exist");
                        Value(owner, name, call.Target);
                        Value(owner, name, call.Argument);
                    }
                    break;
                case IEnumerable list:
                    // Entries keep the name of the list's field, so a slip names the list but not
                    // the position in it.
                    foreach (var each in list)
                        Value(owner, name, each);
                    break;
                default:
                    // Add returns false for a record that was met before, and the walk ends there.
                    if (seen.Add(value))
                        Fields(owner, value);
                    break;
            }
        }

        /// Looks up the clips and sounds of a film, which the film itself does only while it plays.
        static string? Misnamed(Beat beat)
        {
            // Only the lookups matter and their results are dropped. FormatException and
            // ArgumentException, with its derived types, are turned into a slip; any other
            // exception passes through and fails the whole test.
            try
            {
                // A line of the child's is first turned by ChosenChild.Voice into the name for the
                // chosen child, so it is that name which has to exist.
                if (beat is SoundBeat heard)
                    AudioClip.Named(heard.isTheChilds ? ChosenChild.Voice(heard.sound) : heard.sound);
                if (beat is ActBeat act)
                    Resources.Get<Moves>("People/Moves")!.Clip(act.clip);
                return null;
            }
            catch (Exception unknown) when (unknown is FormatException or ArgumentException)
            {
                return unknown.Message;
            }
        }

        /// <summary>
        /// Arrays and lists give their count; null, and whatever isn't an ICollection, counts as 0.
        /// </summary>
        static int Length(object? list) => (list as ICollection)?.Count ?? 0;

        void Slip(Component owner, string what) => slips.Add($"{where}: {owner}: {what}");
    }
}
