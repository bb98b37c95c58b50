/// <summary>Switches its collider on when it is switched on itself.</summary>
[Spare("A level's deeds and answers switch things")]
public class EnableBoxColliderTeacher : Component
{
    public Collider? m_Collider;

    protected override void OnEnabled()
    {
        m_Collider = Get<Collider>();
        if (m_Collider != null)
            m_Collider.Enabled = true;
    }
}
