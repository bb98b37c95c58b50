/// <summary>Lets an event switch the sounds of outdoors on.</summary>
public class EnvironmentSoundChange : Component
{
    public AudioSource? exteriorSound,
        interiorSound;

    public void OnAwake()
    {
        if (exteriorSound.Exists())
            exteriorSound.Object.Active = true;
    }
}
