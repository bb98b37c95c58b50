using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The hatch in the landing's ceiling: a pull on its cord opens it and lets the ladder slide down, another takes it back.</summary>
public class AtticDoorOpener : Component
{
    [Required]
    public SceneObject ladder = null!,
        upPosition = null!,
        downPosition = null!,
        atticDoor = null!;

    /// <summary>Where the cord is pulled, and where the ladder is climbed. Neither while something moves.</summary>
    [Required]
    public SceneObject cord = null!,
        foot = null!;

    [Required]
    public SceneObject inAttic = null!,
        onLanding = null!;

    public Vector3 atticDoorOpenPos;
    public float slideDuration = 1;
    public bool isAtticOpen;
    public AudioClip? creak,
        slide,
        steps;

    public void OpenAttic() => Run(Move(isAtticOpen = !isAtticOpen));

    IEnumerator<Wait> Move(bool opens)
    {
        cord.Active = foot.Active = false;
        foreach (var isHatch in new[] { opens, !opens })
        {
            Board.Play(isHatch ? creak : slide);
            if (isHatch)
                Tween.On(atticDoor).Rotate(opens ? atticDoorOpenPos : default, 1, Ease.OutBounce);
            else
                Tween.On(ladder).Move((opens ? downPosition : upPosition).Position, slideDuration, Ease.InOutQuad);
            yield return Wait.Seconds(isHatch ? 1 : slideDuration);
        }
        cord.Active = true;
        foot.Active = opens;
    }

    public void ClimbUp() => Climb(inAttic);

    public void ClimbDown() => Climb(onLanding);

    void Climb(SceneObject to)
    {
        Board.Play(steps);
        ScreenFade.instance!.FadeIn();
        Cat.Place(to);
    }
}
