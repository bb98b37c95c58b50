/// <summary>Squashes a button while it is pressed, even when the game is paused.
/// The button acts only after a full press and release.</summary>
/// <remarks>It takes over the button's handlers when it starts, so don't use it on buttons whose handlers change later.</remarks>
public class ButtonClickEvent : Component, IPointerTarget
{
    public Ease EaseType = Ease.OutBounce;

    /// <summary>The object that is squashed; this object if null.</summary>
    public SceneObject? customTransform;

    public Vector3 targetScale = new(0.7f);

    /// <summary>Seconds to squash the object, and as many again for it to spring back.</summary>
    public float speed = 0.1f;

    [Fresh]
    public Vector3 startScale;

    [Fresh]
    public bool isDown,
        isUp,
        animatorPrevState;

    /// <summary>True from the end of a press until the button acts. It stays true while the button is disabled.</summary>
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
        // Stops the button's own animation, which could change the size too.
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

    /// <summary>Clicks the button from code, as the back key does.</summary>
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
