/// <summary>Squashes a button while it is pressed, also when the game is paused, and lets it act only after a full press and release.</summary>
/// <remarks>It takes the button's handlers over at its start, so it doesn't belong on buttons whose listeners change later.</remarks>
public class ButtonClickEvent : Component, IPointerTarget
{
    public Ease EaseType = Ease.OutBounce;

    /// <summary>What is squashed; the own object when unset.</summary>
    public SceneObject? customTransform;

    public Vector3 targetScale = new(0.7f);

    /// <summary>Seconds for each way.</summary>
    public float speed = 0.1f;

    [Fresh]
    public Vector3 startScale;

    [Fresh]
    public bool isDown,
        isUp,
        animatorPrevState;

    /// <summary>A press was finished and waits to act. It goes on waiting while the button is not usable.</summary>
    [Fresh]
    public bool isClicked;

    [Fresh]
    public SceneEvent clickEvent = new();

    protected override void OnStart()
    {
        customTransform ??= Object;
        startScale = customTransform.LocalScale;
        if (Get<Button>() is { } button)
        {
            clickEvent = button.OnClick;
            button.OnClick = new();
        }
    }

    void IPointerTarget.PointerDown() => OnPointerDown();

    void IPointerTarget.PointerUp() => OnPointerUp();

    void IPointerTarget.PointerClicked() => OnPointerClick();

    public void OnPointerDown() => OnButtonDown();

    public void OnPointerUp() => OnButtonUp();

    public void OnPointerClick() => ButtonClick();

    public void OnButtonDown()
    {
        if (isDown)
            return;
        isDown = true;
        // An animation of its own would fight the squash.
        if (Get<Animator>() is { } animator)
        {
            animatorPrevState = animator.IsRunning;
            animator.Enabled = false;
        }
        ScaleTo(targetScale);
    }

    public void OnButtonUp()
    {
        if (isUp)
            return;
        isUp = true;
        OnPointerUpAnimation();
    }

    public void OnPointerUpAnimation()
    {
        if (!isUp)
            return;
        isClicked = true;
        if (isDown && Get<Animator>() is { } animator)
            animator.Enabled = animatorPrevState;
        isDown = isUp = false;
        ScaleTo(startScale);
    }

    public void ButtonClick()
    {
        if (!isClicked || Get<Button>() is not { IsUsable: true })
            return;
        isClicked = false;
        clickEvent.Invoke();
    }

    /// <summary>A click from code, as the back key makes it.</summary>
    public void CallButtonClickEvent()
    {
        isClicked = true;
        ButtonClick();
    }

    void ScaleTo(Vector3 scale)
    {
        if (customTransform.Exists())
            Tween.Scale(
                customTransform,
                scale,
                new()
                {
                    Time = speed,
                    Ease = EaseType,
                    RealTime = true,
                }
            );
    }
}
