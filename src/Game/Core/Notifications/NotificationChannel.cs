namespace Quorvin.Manager.Notification;

/// The topic of a reminder. Players can turn off each one separately.
public enum NotificationChannel { ActRecoverKey = 1, ParticipationKey, DrillKey }
