using static badStundent.InSchool;

namespace badStundent;

/// <summary>On his heels she runs right through the camera; there she fades, so that he sees his way and not the inside of her head.</summary>
public class SeesThroughHer : Component
{
    const float TooNear = 1.15f,
        FadesIn = 0.15f;

    List<Model> Her => field ??= Teacher.NormalModel.AllInChildren<Model>();
    float opacity = 1;

    bool IsInTheWay =>
        !IsFilming
        && !Hub.isPlayerCaught
        && Vector3.Distance(Position with { Y = 0 }, Teacher.Position with { Y = 0 }) < TooNear
        && Vector3.Dot(Teacher.Position - Hub.player.Position, Object.Forward) < 0;

    protected override void OnLateFrame() => Show(Math.Clamp(opacity + (IsInTheWay ? -1 : 1) * Time.RealDelta / FadesIn, 0, 1));

    protected override void OnDisabled() => Show(1);

    void Show(float now)
    {
        if (now == opacity)
            return;
        opacity = now;
        foreach (var part in Her)
            part.Opacity = now;
    }
}
