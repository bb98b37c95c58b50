using JoyStickNew;

/// <summary>Sets how fast the view follows the mouse. The change also takes effect in a running level.</summary>
public class SensitivitySlider : Component
{
    protected override void OnWake()
    {
        if (Get<Slider>() is not { } slider)
            return;
        slider.Value = PreferenceManager.GetTouchSensitivityValue();
        slider.OnChanged.AddListener(OnValueChanged);
    }

    public void OnValueChanged()
    {
        if (Get<Slider>() is not { } slider)
            return;
        PreferenceManager.SetTouchSensitivityValue(slider.Value);
        GameManager.Instance?.playerCam?.Get<CameraFollowExample>()?.SetSensitivity();
    }
}
