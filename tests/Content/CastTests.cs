/*
 * Runs the templates under "People/" in a live game session and checks that their animation data
 * and their code agree. One test sets an animator's number, steps the game and compares the name
 * of the state it lands in; another measures how far the vertices of a face move before and after
 * a line of speech. The last steps nothing: it compares the operations named in clip scripts with
 * the method names of the components. The constructor and Dispose put a session around each test,
 * and what a test places in the World moves on only with GameLoop.Step.
 */
using Content.People;

namespace Tests;

/// People and animals have a state for every number that the game can ask for, and their clips call only methods that exist.
public class CastTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test case, each InlineData row included, so no case
    /// inherits the people or numbers of the one before. Dispose runs even if an assertion throws.
    /// </summary>
    public CastTests() => Launch.Begin();

    public void Dispose() => Session.End();

    /// <summary>
    /// The enum is the list of numbers to try, and its member names are the expected state names,
    /// letter for letter. Renaming a member or a state alone therefore fails here.
    /// </summary>
    [Theory]
    [InlineData("People/Vorla", "State", typeof(Enemy_States))]
    [InlineData("People/Vorla", "FaceState", typeof(Enemy_Face_States))]
    [InlineData("People/Pudrick", "PudrickState", typeof(Pudrick_Enemy_States))]
    public void Each_number_has_its_state(string who, string parameter, Type numbers)
    {
        var animator = Resources.Get<SceneObject>(who)!.Copy().Get<Animator>()!;
        World.Place(animator.Object);
        // FaceState drives a layer of its own, so its result has to be read there; the other two
        // parameters are read from layer 0.
        var layer = parameter == "FaceState" ? (int)AnimationLayerNames.FaceLayer : 0;
        var wrong = new List<string>();
        foreach (var number in Enum.GetValues(numbers))
        {
            // The animator isn't reset between numbers, so each state must be reachable from the
            // one before it within a single step.
            animator.Set(parameter, (int)number);
            GameLoop.Step();
            // Mismatches are collected instead of asserted one by one, so that a single run names
            // all of them.
            if (animator.State(layer) != number.ToString())
                wrong.Add($"{number} shows {animator.State(layer)}");
        }
        Assert.Empty(wrong);
    }

    [Fact]
    public void Her_mouth_moves_while_she_speaks()
    {
        var she = Resources.Get<SceneObject>("People/Vorla")!.Copy();
        var speech = she.Add(new Speech { Source = she.Add<AudioSource>() });
        World.Place(she);
        var skin = she.Child("Face")!.Get<SkinnedModel>()!;

        // Asked for once before the first step, as Opening does each time, so that the vertices
        // below are picked from a mesh that has already been through one step.
        _ = skin.Bones;
        GameLoop.Step();
        // The vertices of her face below the nose, among them those of her mouth.
        var mouth = Enumerable
            .Range(0, skin.Mesh!.Positions.Length)
            .Where(i => skin.Mesh.Positions[i].Y < Vorla.FaceHeight - 0.07)
            .ToArray();

        float[] Opening()
        {
            _ = skin.Bones; // asks for the bones, as drawing her would
            GameLoop.Step();
            return [.. mouth.Select(i => skin.Mesh!.Positions[i].Y)];
        }
        float Movement(int steps)
        {
            // ToArray matters: without it Max and Min would each run Opening again for each
            // vertex, and step the game on while measuring.
            var heights = Enumerable.Range(0, steps).Select(_ => Opening()).ToArray();
            // The result is the widest travel of any single vertex. If one goes between 1.50 and
            // 1.52 and the others less, it is 0.02. With no vertices Max throws, so an empty
            // selection can't pass.
            return Enumerable.Range(0, mouth.Length).Max(i => heights.Max(step => step[i]) - heights.Min(step => step[i]));
        }

        // These two results are thrown away: they let the face run for 11 steps before its silent
        // movement is measured.
        Opening();
        Movement(10);
        var silent = Movement(20);
        speech.Say(AudioClip.Named("vorla_anger"));
        // Her idle face may move too, so speech has to beat the silent movement by 0.01: after a
        // silent 0.004, anything from 0.014 to 0.1 passes. The upper limit catches a face that is
        // torn out of shape.
        Assert.InRange(Movement(25), silent + 0.01f, 0.1f);
    }

    [Fact]
    public void All_operations_that_clips_call_exist()
    {
        // Only names are gathered, of public methods, inherited ones included. A clip's operation
        // passes if any component has a method of that name, whether or not the person in question
        // carries that component.
        var heard = typeof(Launch)
            .Assembly.GetTypes()
            .Where(t => t.IsSubclassOf(typeof(Component)))
            .SelectMany(t => t.GetMethods())
            .Select(m => m.Name)
            .ToHashSet();
        // Both a state and its clip can have a script, and either may be missing; null scripts
        // count as having no events. Each row left over is one call that would reach nothing, with
        // the template and state to look in.
        var called =
            from path in Resources.Templates.Where(t => t.StartsWith("People/"))
            // "People/Foot0" and "People/Foot1", the player's own foot in a trap, have no animator.
            from layer in Resources.Get<SceneObject>(path)!.Get<Animator>()?.Rules!.Layers ?? []
            from state in layer.States
            from script in new[] { state.Script, state.Clip?.Script }
            from happens in script?.Events ?? []
            where !heard.Contains(happens.Operation)
            select $"{path} {state}: {happens.Operation}";
        Assert.Empty(called);
    }
}
