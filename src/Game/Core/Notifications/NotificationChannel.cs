namespace Quorvin.Manager.Notification;

/// What a reminder is about. Players switch each kind by itself.
public enum NotificationChannel { ActRecoverKey = 1, ParticipationKey, DrillKey }
