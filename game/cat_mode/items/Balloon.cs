using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>A balloon on its string, until a claw comes by.</summary>
public class Balloon : Component
{
    [Required]
    public SceneObject rags = null!,
        skin = null!;

    public AudioClip? bang;

    float phase;

    protected override void OnStart() => phase = Chance.Between(0f, MathF.Tau);

    protected override void OnFrame()
    {
        Rotation = Turn.Of(MathF.Sin(Time.Now * 0.9f + phase) * 2.5f, 0, MathF.Sin(Time.Now * 1.3f + phase) * 2.5f);
        skin.Get<Model>()!.Highlight = Picker.AimsAt(skin.Position, 0.22f) ? PickableItem.Aimed : Color.Clear;
    }

    public void Burst()
    {
        Board.Play(bang);
        var burst = rags.Clone(position: skin.Position);
        burst.Active = true;
        burst.Destroy(2);
        Object.Active = false;
        ThisLevel.Count(TaskKind.BurstBalloon);
    }
}
