public class EnableRigidBodyOnPlayerTrigger : Component;
