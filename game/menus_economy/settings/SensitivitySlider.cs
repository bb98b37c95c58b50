using JoyStickNew;

/// <summary>Sets how fast the view follows the mouse. A running level feels the change at once.</summary>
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
